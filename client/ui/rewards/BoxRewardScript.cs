using System.Collections;

namespace Tessaroon.Client;

/// <summary>A row of rewards that come one by one, or all at once. It owns its cells.</summary>
public sealed class BoxRewardScript : RewardCells
{
    private const int PlainSound = 2016;
    private const float PlainPause = 0.5f;
    private const float SlideSeconds = 0.5f;
    private const int FullRow = 5, MostInSight = 7, MostHeroes = 20;
    private const float UsualSpacing = 30, CloseSpacing = 5, FullWidth = 174;

    public ScrollViewLoop Scroll_Rewards = null!;

    /// <summary>Holds the place of a reward that is still to come.</summary>
    public SceneObject? Placeholder;

    /// <summary>The host's background that skips the reveal; it is hidden at the end.</summary>
    public SceneObject? GameButton_EffectBg;

    /// <summary>Also energies, keys and the like, which lists of drops leave out.</summary>
    public bool ShowsEveryResource;

    private readonly List<UIItem> cells = [];

    /// <summary>So that two quick taps do not close the rewards before they were seen.</summary>
    private readonly TapGuard guard = new();

    private bool hasMore;
    private List<DBonus> revealing = [];
    private float cellScale = 1;

    /// <summary>With each cell in the moment that it comes, and with the last of those that come together.</summary>
    public event Action<UIItem>? Revealed;

    public IReadOnlyList<UIItem> Cells => cells;
    public Transform Rect_RewardsContentRect => Scroll_Rewards.Content!;
    public SceneObject Rect_RewardsContent => Rect_RewardsContentRect.SceneObject;
    public GridLayout ContentGrid => Rect_RewardsContent.Get<GridLayout>()!;

    /// <summary>Runs the reveal. A tap on the host's background skips it.</summary>
    public void Play(List<DBonus> dropInfos)
    {
        revealing = dropInfos;
        GameButton_EffectBg?.Active = dropInfos.Count > 0;
        StopAllRoutines();
        StartRoutine(RefreshAllContent(dropInfos));
    }

    /// <summary>What is still to come is there at once.</summary>
    public void Skip() => ShowAll(revealing);

    /// <summary>For all ways out of the host: shows what is still to come, and only then closes.</summary>
    public void Leave(Action close)
    {
        if (hasMore) Skip();
        else if (guard.Passes()) close();

        // The rest of a double tap was meant for what lay there before.
        Pointer.EndRun();
    }

    public void ShowAll(List<DBonus> dropInfos)
    {
        GameButton_EffectBg?.Active = false;
        StopAllRoutines();
        OnClickButtonEffectBg(dropInfos);
        if (cells.FindLast(cell => cell.Look is not null) is { } last) Revealed.Raise(last);
    }

    /// <summary>The steps of the reveal.</summary>
    public IEnumerator RefreshAllContent(List<DBonus> dropInfos)
    {
        if (!Begin(dropInfos)) yield break;
        var count = dropInfos.Sum(CellsOf);
        SizeCells(count);
        var places = new Queue<SceneObject>();
        for (var left = Placeholder is null ? 0 : count; left > 0; left--)
            places.Enqueue(UIHelper.AddChild(Rect_RewardsContent, Placeholder));
        foreach (var place in places)
        {
            place.Transform.Scale = new(cellScale);
            place.Active = true;
        }

        foreach (var reward in dropInfos)
        {
            for (var left = CellsOf(reward); left > 0; left--)
            {
                if (places.TryDequeue(out var place)) place.DestroyNow();
                Reveal(reward);
            }

            hasMore = cells.Count < count;
            OnTweenToPos(cells.Count);
            if (PauseAfter(reward) is { } pause) yield return Wait.Seconds(pause);
        }

        GameButton_EffectBg?.Active = false;
    }

    [Uncalled]
    public IEnumerator RefreshAllContentNoAni(List<DBonus> dropInfos)
    {
        SizeCells(dropInfos.Count(IsShown));
        RefreshNewGiftBag(dropInfos);
        yield break;
    }

    [Uncalled]
    public void RefreshNewGiftBag(List<DBonus> dropInfos)
    {
        if (!Begin(dropInfos)) return;
        foreach (var reward in dropInfos.Where(IsShown)) Add(reward, reward.amount, flashes: (RootType)reward.type != RootType.ITEM);
        GameButton_EffectBg?.Active = false;
    }

    /// <summary>All rewards appear together, and the row shows its end.</summary>
    public void OnClickButtonEffectBg(List<DBonus> dropInfos)
    {
        Clear();
        SizeCells(dropInfos.Count(IsShown));
        foreach (var reward in dropInfos.Where(IsShown)) Add(reward, reward.amount, flashes: true).StartAnimation();
        Scroll_Rewards.InitScrollView(0, true, true);
        Scroll_Rewards.HorizontalPosition = 1;
    }

    protected override void OnAwake()
    {
        Revealed += _ => guard.Arm();
        GameButton_EffectBg?.Get<GameButton>()!.Clicked += Skip;
    }

    private static float? PauseAfter(DBonus reward) => (RootType)reward.type switch
    {
        RootType.RESOURCE => GameConstants.DROP_ITEM_TIME_NORMAL.Value,
        RootType.ITEM or RootType.HERO or RootType.TROOP =>
            RewardLook.Of((RootType)reward.type, reward.amountType) is { } look ? CommonUtil.GetDropAniTime(look.Stars) : PlainPause,
        RootType.HEADICON or RootType.ARTIFACT or RootType.ExpItem or RootType.Zombie => PlainPause,
        _ => null,
    };

    private bool IsShown(DBonus reward) => (RootType)reward.type == RootType.RESOURCE
        ? ShowsEveryResource || reward.amountType is 1 or 2 or 3 or 4 or 6 or 7 or 101
        : (RootType)reward.type is (>= RootType.ITEM and <= RootType.Qorb) or RootType.NFTHero;

    /// <summary>In the reveal each hero gets a cell of his own, up to twenty.</summary>
    private int CellsOf(DBonus reward)
    {
        if (!IsShown(reward)) return 0;
        return (RootType)reward.type == RootType.HERO ? Math.Clamp(reward.amount, 0, MostHeroes) : 1;
    }

    private bool Begin(List<DBonus> rewards)
    {
        Clear();
        if (rewards.Count == 0) Log.Warn("dropInfo is null");
        return rewards.Count > 0;
    }

    private void Clear()
    {
        hasMore = false;
        Tweens.Kill(Rect_RewardsContentRect);
        EngineUtil.ClearChildrenImmediate(Rect_RewardsContentRect);
        cells.Clear();
        Scroll_Rewards.ClearData();

        // A short row is as wide as the view, so that its cells stand in the middle.
        Rect_RewardsContent.GetOrAdd<LayoutItem>().MinWidth = Scroll_Rewards.ViewSize;
    }

    /// <summary>
    /// More than a full row are drawn smaller, so that up to seven stand in sight. Of a still longer row one is cut, which shows that it can
    /// be scrolled.
    /// </summary>
    private void SizeCells(int count)
    {
        var isClose = count > FullRow;
        var inSight = count > MostInSight ? MostInSight - 0.5f : count;
        var closeWidth = ((Scroll_Rewards.ViewSize - ContentGrid.Padding.Total.X + CloseSpacing) / inSight) - CloseSpacing;
        cellScale = isClose ? closeWidth / FullWidth : 1;
        var usualWidth = count < FullRow ? 180 : 160;
        ContentGrid.CellSize = new(isClose ? closeWidth : usualWidth, 278);
        ContentGrid.Spacing = new(isClose ? CloseSpacing : UsualSpacing, 0);
    }

    private UIItem Add(DBonus reward, int count, bool flashes)
    {
        var cell = CreateCell(reward, count, Rect_RewardsContent, flashes)!;
        cell.Go.Transform.SiblingIndex = cells.Count;
        cell.Go.Transform.Scale = new(cellScale);
        cells.Add(cell);
        return cell;
    }

    private void Reveal(DBonus reward)
    {
        var kind = (RootType)reward.type;
        var cell = Add(reward, kind == RootType.HERO ? 1 : reward.amount, flashes: true);
        if (cell.Look is not { } look) return;
        if (kind != RootType.NFTHero)
        {
            cell.StartAnimation();
            SoundManager.Instance.PlaySound(kind == RootType.ITEM ? CommonUtil.GetItemStarSound(look.Stars) : PlainSound);
        }

        Revealed.Raise(cell);
    }

    /// <summary>Slides the row until so many cells are in sight.</summary>
    private void OnTweenToPos(int index)
    {
        var grid = ContentGrid;
        var end = grid.Padding.Left + index * (grid.CellSize.X + grid.Spacing.X) - grid.Spacing.X + grid.Padding.Right;
        if (end <= Scroll_Rewards.ViewSize) return;
        Tweens.Kill(Rect_RewardsContentRect);
        Rect_RewardsContentRect.MoveAnchored(Axis.Horizontal, Scroll_Rewards.ViewSize - end, SlideSeconds);
    }
}
