namespace Tessaroon.Client;

/// <summary>The choice of the alliance's labels. Those that it has and this window does not show are kept.</summary>
[Window(WindowType.Window_AllianceOptionLabel, "Window_Alliance/Window_AllianceOptionLabel", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AllianceOptionLabelScript : AllianceSideWindow
{
    [Child("Rect_Label/Labels")] private readonly AllianceLabelItemScript[] AllianceLabelItems = null!;
    [Child("Rect_Label/Text_Left")] private readonly Text Text_LabelsLeft = null!;
    [Child("GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;

    private List<int> m_SelectedLabelIdList = [];
    private List<int> shown = [];

    protected override bool IsForMembers => true;

    private int Left => Math.Max(Model.AllianceLabelMaxLength - m_SelectedLabelIdList.Count, 0);

    protected override void OnInit()
    {
        base.OnInit();
        foreach (var item in AllianceLabelItems) item.OnSelected += OnLabelItemClick;
        GameButton_Confirm.Clicked += () => Model.CSLeagueChangeLabel(AppliedTo(Model.MyAllianceInfo.LabelList));
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.ALLIANCE_CHANGE_LABEL, GoBack);
        shown = [.. Model.MyAllianceInfo.LabelList];
        m_SelectedLabelIdList = [.. shown];
        UpdateView();
    }

    /// <summary>What another officer has added or taken away meanwhile stays so, as far as there is room.</summary>
    private List<int> AppliedTo(List<int> stored) =>
    [
        .. m_SelectedLabelIdList.Where(id => stored.Contains(id) || !shown.Contains(id)).Union(stored.Except(shown))
            .Take(Model.AllianceLabelMaxLength),
    ];

    private void OnLabelItemClick(int index, int id)
    {
        if (!m_SelectedLabelIdList.Remove(id) && Left > 0) m_SelectedLabelIdList.Add(id);
        UpdateView();

        // A second tap would take the choice back.
        Pointer.EndRun();
    }

    private void UpdateView()
    {
        foreach (var (index, item) in AllianceLabelItems.Index())
        {
            var row = Model.GetConfAllianceLabel(index);
            item.SetData(index, row);
            item.SetState(row is not null && m_SelectedLabelIdList.Contains(row.sn));
        }

        Text_LabelsLeft.Value = GameText.Of("alliance_creat_panel_desc_002", Left);
    }
}
