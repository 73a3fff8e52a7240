namespace Tessaroon.Client;

/// <summary>Lists what a chapter's box holds, and opens it once its boss is beaten.</summary>
[Window(WindowType.Window_ChapterBox, "WorldMap/Window_ChapterBox", Level = 2)]
public sealed class Window_ChapterBoxScript : UIWindow
{
    private const int Columns = 4, MostInColumns = 8, HeightForOneRow = 980, RowHeight = 278;

    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Get")] private readonly GameButton GameButton_Get = null!;
    [Child("GameButton_Ok")] private readonly GameButton GameButton_Ok = null!;
    [Child("Text_Info")] private readonly Text info = null!;
    [Child("Rect_Rewards/Content")] private readonly GridLayout ContentGrid = null!;

    private ChapterInfo? chapterInfo;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Ok.Clicked += Close;
        GameButton_Get.Clicked += OnClickButtonGet;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        var asked = Data as Param? ?? default;
        chapterInfo = asked.chapterInfo;
        GameButton_Get.SceneObject.Active = asked.canGet;
        GameButton_Ok.SceneObject.Active = !asked.canGet;
        info.Value = GameText.Of(asked.canGet ? "campaign_box_ready" : "campaign_box_waiting");
        if (chapterInfo is null) Hide();
        else RefreshAllContent(DropHelper.GetBonusList_New(chapterInfo.ConfChapterList.chapterBoxDropID));
    }

    private void RefreshAllContent(List<DBonus> rewards)
    {
        EngineUtil.ClearChildrenImmediate(ContentGrid.Transform);
        var isCrowded = rewards.Count > MostInColumns;
        ContentGrid.Constraint = isCrowded ? GridConstraint.FixedRows : GridConstraint.FixedColumns;
        ContentGrid.ConstraintCount = isCrowded ? 2 : Columns;
        ContentGrid.CellSize = new(isCrowded ? 129 : 155, RowHeight);
        ViewRoot!.Transform.Height = HeightForOneRow + (rewards.Count > Columns ? RowHeight : 0);
        foreach (var reward in rewards)
        {
            var kind = (RootType)reward.type;
            var cell = UIItem.Create(
                kind, reward.amountType, reward.amount, ContentGrid.SceneObject, CellTemplates.Reward, showEffect: false);
            if (cell is HeroUIItem hero) hero.Go.GetBelow<GameButton>()?.Clicked += () => ShowHero(hero);
        }
    }

    // The common cell of a hero does nothing at a tap, but here he is what the player wants to know about.
    private static void ShowHero(HeroUIItem cell) =>
        RewardDetails.ShowHero(cell.HeroId, level: 1, rank: 1, OpenHeroInfoType.FromBattleResult);

    private void OnClickButtonGet()
    {
        if (IsOpen && chapterInfo is not null) Net.Send(new CSObtainChapterBoxReward { chapterId = chapterInfo.Id }, isWait: true);
        Close();
    }

    public readonly record struct Param(ChapterInfo? chapterInfo, bool canGet);
}
