namespace Tessaroon.Client;

/// <summary>A hero at his new rank. It leads to his own window.</summary>
[Window(WindowType.Window_HeroAscendResult, "Window_Hero/Window_HeroAscendResult", Modal = true, TapCloses = true)]
public sealed class Window_HeroAscendResultScript : HeroResultWindow
{
    [Child("Page/Front/Lower/Plate/Image_RankBg/Rect_Rank")] private readonly RankRow ranks = null!;

    protected override void Draw()
    {
        var (after, oldSkillLevel, before) = (Param)Data!;
        var sign = AssetManager.Instance.LoadSpriteItem("icons", "People");
        var cost = new ValueChange(sign, "ui_tips_title_TeamCost", before.TeamCost, after.TeamCost, IsGain: false);
        ShowHero(before, after, oldSkillLevel, GameText.Of("army_result_rank", after.Rank), cost);
        ranks.Show(after.Rank, after.ConfContract.maxTitle);
    }

    protected override void GoOn()
    {
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
        else HeroModel.OpenWindowInList(((Param)Data!).NewHeroData);
    }

    public record struct Param(HeroData NewHeroData, int OldHeroSkillLevel, HeroData OldHeroData);
}
