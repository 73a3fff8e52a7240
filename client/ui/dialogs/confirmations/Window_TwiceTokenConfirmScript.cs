namespace Tessaroon.Client;

/// <summary>The question whether to spend gems or zest: plain, or with the building whose work they would finish.</summary>
[Window(WindowType.Window_TwiceTokenConfirm, "Window_TwiceTokenConfirm/Window_TwiceTokenConfirm", Level = 2)]
public sealed class Window_TwiceTokenConfirmScript : GemPriceWindow<Window_TwiceTokenConfirmScript.Param>
{
    [Child("Hill")] private readonly SceneObject hill = null!;
    [Child("Hill/Building")] private readonly BuildingPortrait portrait = null!;
    [Child("Hill/Time/Text")] private readonly Text timeLeft = null!;
    [Child("Image_Bg/Text_Info")] private readonly Transform words = null!;

    protected override void initUI()
    {
        ShowHill(Asked.Hurried is not null);
        if (Asked.Hurried is not { } building)
        {
            if (Asked.PaysZest) Ask("spend_zest_title", GameText.Of("spend_zest_desc"), Asked.NeedGemNum);
            else Ask("spend_gems_title", GameText.Of("spend_gems_desc"), Asked.NeedGemNum);
            if (Asked.PriceNow is not null) RunTimer.Instance.AddClock(FollowPrice, WhileOpen);
            return;
        }

        portrait.Show(building.Outcome.icon);
        RunTimer.Instance.AddClock(FollowWork, WhileOpen);
        FollowWork();
    }

    /// <summary>The price falls with the time left. Once the work is done, there is nothing to pay for.</summary>
    private void FollowWork()
    {
        if (Asked.Hurried is not { } building) return;
        var seconds = building.timerEndTime - PlayerInfoModel.Instance.CurrentTimestamp;
        timeLeft.Value = BuildingWords.Duration(seconds);
        if (seconds > 0) Ask("building_finish_title", GameText.Of("building_hurry_desc", building.Outcome.name), building.JumpCDGem);
        else CloseAndRun(Asked.Action_Close);
    }

    private void FollowPrice()
    {
        if (Asked.PriceNow is not { } priceNow) return;
        if (priceNow() is > 0 and var price) Ask("spend_gems_title", GameText.Of("spend_gems_desc"), price);
        else CloseAndRun(Asked.Action_Close);
    }

    private void Ask(string titleKey, string message, int price) =>
        Offer(GameText.Of(titleKey), message, price, Asked.Action_Close, Asked.Action_Confirm, Asked.PaysZest);

    /// <summary>The words begin below the picture, and the box fits itself around them.</summary>
    private void ShowHill(bool isShown)
    {
        if (hill.Active == isShown) return;
        hill.Active = isShown;
        var room = isShown ? hill.Transform.Height : -hill.Transform.Height;
        words.OffsetMax -= new Vector2(0, room);
    }

    /// <summary>The price, what the two answers do, and the building whose work a yes finishes.</summary>
    /// <param name="PriceNow">For a price in gems that falls while the question is open. At 0 there is nothing to ask any more.</param>
    public record struct Param(
        Action? Action_Close = null, Action? Action_Confirm = null, int NeedGemNum = 0, HomeBuildingData? Hurried = null,
        bool PaysZest = false, Func<int>? PriceNow = null);
}
