namespace Tessaroon.Client;

/// <summary>A hero at his new rank. It leads to his own window.</summary>
[Window(WindowType.Window_HeroAscendResult)]
public sealed class Window_HeroAscendResultScript : HeroResultWindow
{
    [Child("Page/Front/Lower/Plate/Image_RankBg/Rect_Rank")] private readonly RankRow ranks = null!;

    protected override void Draw()
    {
        var (after, oldSkillLevel, before) = (Param)Data!;
        var cost = new ValueChange(AssetManager.Instance.LoadSpriteItem("icons", "Flag"), "ui_tips_title_TeamCost", before.TeamCost, after.TeamCost);
        ShowHero(before, after, oldSkillLevel, CommonUtil.TextOf("army_result_rank", after.Rank), cost with { IsGain = false });
        ranks.Show(after.Rank, after.ConfContract.maxTitle);
    }

    protected override void GoOn()
    {
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
        else ShowInList(((Param)Data!).NewHeroData);
    }

    public record struct Param(HeroData NewHeroData, int OldHeroSkillLevel, HeroData OldHeroData);
}
