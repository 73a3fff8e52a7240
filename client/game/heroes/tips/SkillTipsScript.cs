/*
 * Lists a skill's effects in one line each and can offer a way to the market. SetTipContent
 * remembers the skill's number, which the button's handler later sends with its notification.
 */
namespace Tessaroon.Client;

/// <summary>Tells in short what a skill does.</summary>
public sealed class SkillTipsScript : SkillTip
{
    [Child("GameButton_ToMarket")] private readonly GameButton GameButton_ToMarket = null!;

    private int shownSkill;

    public void SetTipContent(
        int skillSn, string skillName, IReadOnlyList<int> confImpactIDs, int skillLevel,
        Vector2 point, bool showToMarketButton, HeroData? heroData)
    {
        shownSkill = skillSn;
        GameButton_ToMarket.SceneObject.Active = showToMarketButton;
        // Without a hero the attack counts as 0. Empty descriptions are dropped below, since each
        // line passed on would get a dot of its own.
        var lines = confImpactIDs.Select(id => BattleUtils.GetPassiveSkillDesc(id, skillLevel, heroData?.Attack ?? 0));
        Show(skillName, lines.Where(line => line.Length > 0), point);
    }

    public void OnToMarketButtonClick()
    {
        // The tips and the hero's window are closed before the market is told which skill to show.
        TipManager.HideAllTips();
        WindowManager.HideWindow(WindowType.WINDOW_HEROINFONFT);
        NotificationManager.Instance.Notify(ApplicationCMD.GameMarketShowSkill, shownSkill);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        GameButton_ToMarket.Clicked += OnToMarketButtonClick;
    }
}
