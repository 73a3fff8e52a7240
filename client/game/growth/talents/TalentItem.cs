namespace Tessaroon.Client;

/// <summary>One cell of a talent tree, with its lines to the row above: gold if learned, white if it can be, grey if shut.</summary>
public sealed class TalentItem : Component
{
    private const float SelectedScale = 1.1f;

    private static readonly Vector2 TipAbove = new(0, 0.55f);

    [Child("GameButton")] private readonly GameButton button = null!;
    [Child("GameButton")] private readonly Image buttonImage = null!;
    [Child("GameButton/Icon")] private readonly Image iconImage = null!;
    [Child("GameButton/IconLock")] private readonly SceneObject lockImage = null!;
    [Child("GameButton/Bonus")] private readonly SceneObject bonus = null!;
    [Child("GameButton/Bonus/Text")] private readonly Text addText = null!;
    [Child("Halo")] private readonly SceneObject halo = null!;
    [Child("effect_ui_talent_lvup")] private readonly SceneObject eftGo = null!;

    /// <summary>Each with the cell that it leads to; 0 where the table asks for none.</summary>
    private List<(TalentLineItem Line, int Above)> lines = null!;

    private TalentTreeLogic talentTreeLogic = null!;
    private int nodePos, lastNodeCount;

    [NotCopied] public int TalentGridId { get; private set; }
    [NotCopied] public int MutexTalentGridId { get; private set; }

    public ConfTalentGrid? ConfTalentGrid => ConfTalentGrid.Get(TalentGridId);

    public TalentState State => ConfTalentGrid is { } cell ? talentTreeLogic.StateOf(cell) : default;

    public static TalentItem GetHeroItem(SceneObject parent)
    {
        var item = CellTemplates.Add<TalentItem>("Window_Talent/TalentItem", parent);
        item.SceneObject.Bind(item);
        item.button.Clicked += item.OnClick;
        item.lines = [];
        return item;
    }

    public void SetData(TalentTreeLogic logic, int treeId, int row, int column, int countAbove)
    {
        talentTreeLogic = logic;
        nodePos = column;
        lastNodeCount = countAbove;
        TalentGridId = TalentState.CellId(treeId, row, column);
        MutexTalentGridId = TalentState.OppositeOf(treeId, row, column);
        SceneObject.Name = $"Talent{row}{column}";
        ShowInfo();
    }

    public void SetPos(float height) => Transform.LocalPosition = new(TalentTreeLogic.XOf(nodePos), -height);

    public void SetLine(SceneObject lineContainerGo)
    {
        int[] columnsAbove = lastNodeCount switch { 0 => [], 1 => [0], _ => nodePos == 0 ? [1, 2] : [nodePos] };
        foreach (var (index, column) in columnsAbove.Index())
        {
            var line = TalentLineItem.GetItem(lineContainerGo);
            line.SetData(Transform.LocalPosition, nodePos, column);
            lines.Add((line, (index == 0 ? ConfTalentGrid?.requirePosId1 : ConfTalentGrid?.requirePosId2) ?? 0));
        }

        ShowLines();
    }

    public void RefreshShow(int learnTalentId)
    {
        ShowInfo();
        ShowLines();
        eftGo.Active = TalentGridId == learnTalentId;
    }

    public void ShowInfo()
    {
        var state = State;
        HideEffect();
        lockImage.Active = talentTreeLogic.IsLimitedTalent(TalentGridId);
        bonus.Active = state.IsLearned;
        halo.Active = state.IsLearnable;
        buttonImage.SetSprite(IconType.Talent, state.IsLearned ? "Ui_Talent_frame_001" : "Ui_Talent_frame_002");
        var isLit = (state.IsLearned || state.IsLearnable) && !lockImage.Active;
        buttonImage.Material = iconImage.Material = isLit ? Material.Normal : Material.Grey;

        var talent = ConfTalent.Get(ConfTalentGrid?.relatedTalentId ?? 0);
        iconImage.SceneObject.Active = talent is not null;
        if (talent is null)
        {
            Log.Error($"天赋没找到,TalentGridId =={TalentGridId}");
            return;
        }

        iconImage.Sprite = AssetManager.Instance.FindSprite(IconType.Talent, talent.icon) ?? GameIcon.Of(IconType.Public, talent.icon);
        addText.Value = "+" + GameText.Of(talent.description2);
    }

    public void Select(bool isSelect) => Transform.Scale = new(isSelect ? SelectedScale : 1);

    public void HideEffect() => eftGo.Active = false;

    private void ShowLines()
    {
        var state = State;
        foreach (var (line, above) in lines)
        {
            var comesFromLearned = lines.Count == 1 ? state.IsReached : talentTreeLogic.IsActiveTalent(above);
            line.SetLineState(state.IsLearned, state.IsExcluded, comesFromLearned);
        }
    }

    private void OnClick()
    {
        if (ConfTalentGrid is not { } cell) return;
        var state = State;
        TipManager.Instance.ShowTalentInfoTip(
            Transform.WorldPosition + TipAbove, cell, talentTreeLogic, state.IsLearned, state.IsExcluded, state.IsReached);
    }
}
