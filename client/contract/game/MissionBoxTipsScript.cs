/*
 * Shows a chest's name and its price in gems. InitCommonTipUI stores the price and the callback,
 * and a click on the button makes Skip read them. Skip closes the tip, checks the gems with
 * GemIsEnu and hands both values to the confirmation window.
 */
namespace Tessaroon.Client;

/// <summary>Offers to skip the wait for a mission chest.</summary>
[View(GameUINames.MissionBoxTips)]
public sealed class MissionBoxTipsScript : TipBubble
{
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Skip/Face/Price/Text")] private readonly Text Text_Diamond = null!;
    [Child("Skip")] private readonly GameButton GameButton_Skip = null!;

    private Action? CallBack;
    private int diamond;

    /// <summary>Offers the shop if they are too few.</summary>
    public static bool GemIsEnu(int costGem)
    {
        // An equal amount is enough: 50 gems cover a cost of 50. A shortage is also told to the
        // player, so this is more than a plain test.
        var isEnough = PlayerModel.Instance.Gem >= costGem;
        if (!isEnough) GemShop.TellOfShortage();
        return isEnough;
    }

    /// <param name="callBack">Runs when the player has agreed to the price.</param>
    public void InitCommonTipUI(string title, Vector2 point, Action? callBack, int diamond)
    {
        CallBack = callBack;
        this.diamond = diamond;
        Text_Name.Value = title;
        Text_Diamond.Value = NumHelper.ToNumberString(diamond);
        PopUpAtWorld(point);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        GameButton_Skip.Clicked += Skip;
    }

    private void Skip()
    {
        // Comes before the check, so the tip closes even if the gems are too few.
        TipManager.Instance.HideMissonBosTip();
        if (GemIsEnu(diamond))
        {
            // CallBack is only handed over here, not run.
            WindowManager.ShowWindow(
                WindowType.Window_TwiceTokenConfirm, new Window_TwiceTokenConfirmScript.Param(null, CallBack, diamond));
        }
    }
}
