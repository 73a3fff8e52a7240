namespace Tessaroon.Client;

/// <summary>Lays out one hero's tree of talents in a scroll view and keeps its cells and lines as he has learned them.</summary>
public sealed class TalentTreeLogic
{
    public const float StraightStep = 460, SlantedStep = 280, Side = 290;

    private const float Top = 150, Foot = 200;

    [Child(".")] private readonly Transform container = null!;
    [Child("ItemContainer")] private readonly SceneObject itemContainerGo = null!;
    [Child("LineContainer")] private readonly SceneObject lineContainerGo = null!;
    private readonly List<TalentItem> talentItemList = [];

    public TalentTreeLogic(SceneObject container) => container.Bind(this);

    public HeroData? HeroData { get; private set; }

    public IReadOnlyList<int> Learned => HeroData?.DContractHero.talents ?? [];

    public static float XOf(int column) => column switch { 1 => -Side, 2 => Side, _ => 0 };

    public void OnOpen(HeroData heroData)
    {
        OnClose();
        HeroData = heroData;
        container.SetAnchorPositionY(0);
        if (TalentModel.Instance.GetTreeData(heroData.ConfTalentClassRelation?.talentGridId ?? 0) is { } tree) LayOut(tree);
    }

    /// <summary>The cell that is new since the last record sparkles.</summary>
    public void RefreshShow(HeroData heroData)
    {
        var learnTalentId = heroData.DContractHero.talents.Except(Learned).LastOrDefault();
        HeroData = heroData;
        talentItemList.ForEach(item => item.RefreshShow(learnTalentId));
    }

    public void OnClose()
    {
        HeroData = null;
        talentItemList.Clear();
        EngineUtil.ClearChildrenImmediate(itemContainerGo.Transform);
        EngineUtil.ClearChildrenImmediate(lineContainerGo.Transform);
    }

    public void HideEffect() => talentItemList.ForEach(item => item.HideEffect());

    public void SelectTalentItem(int talentGridId, bool isSelect) =>
        talentItemList.Find(item => item.TalentGridId == talentGridId)?.Select(isSelect);

    public bool IsActiveTalent(int talentGridId) => Learned.Contains(talentGridId);

    /// <summary>Learned, but resting while the hero does not meet its demands.</summary>
    public bool IsLimitedTalent(int talentGridId) => IsActiveTalent(talentGridId) && HeroData!.DContractHero is var hero
        && TalentModel.FilterTalent([talentGridId], hero.rank, hero.level, hero.skillLevel).Count == 0;

    /// <summary>It asks for a rank that heroes of so few stars never have.</summary>
    public bool IsBeyondHero(ConfTalentGrid cell) => cell.reqAscention > HeroData?.ConfContract.maxTitle;

    /// <summary>A cell that is beyond the hero counts as excluded.</summary>
    public TalentState StateOf(ConfTalentGrid cell)
    {
        var state = TalentState.Of(cell, Learned);
        return IsBeyondHero(cell) ? state with { IsExcluded = true } : state;
    }

    private void LayOut(TalentTreeData tree)
    {
        var offset = Top;
        var countAbove = 0;
        for (var row = 1; tree.GetTreeRowNodeList(row, out var columns); row++)
        {
            if (countAbove > 0) offset += countAbove == columns.Count ? StraightStep : SlantedStep;
            foreach (var column in columns)
            {
                var item = TalentItem.GetHeroItem(itemContainerGo);
                talentItemList.Add(item);
                item.SetData(this, tree.treeId, row, column, countAbove);
                item.SetPos(offset);
                item.SetLine(lineContainerGo);
            }

            countAbove = columns.Count;
        }

        container.Height = offset + Foot;
    }
}
