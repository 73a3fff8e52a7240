namespace Tessaroon.Client;

/// <summary>A field for a name, and the alliances that the server has found for it.</summary>
public sealed class AllianceSearchScript(SceneObject root, int windowId) : UIInlineView(root, windowId)
{
    [Child("Rect_Search/Rect_Top/SearchButton")] private readonly GameButton GameButton_Search = null!;
    [Child("Rect_Search/Rect_Top/InputField_Search")] private readonly TextInput InputField_Search = null!;
    [Child("Rect_Search/Scroll View")] private readonly RecyclingList ListView_Search = null!;
    [Child("Rect_Search/NoFound")] private readonly SceneObject Rect_NoFound = null!;

    public override void OnInit()
    {
        m_ViewRoot.Bind(this);
        GameButton_Search.Clicked += OnSearchClick;
        InputField_Search.Submitted += _ => OnSearchClick();
    }

    public override void OnOpen() => NotificationManager.Instance.Add(ApplicationCMD.ALLIANCE_SEARCH, OnUpdateView);

    public override void OnClose() => NotificationManager.Instance.Remove(ApplicationCMD.ALLIANCE_SEARCH, OnUpdateView);

    public override void OnUpdateView()
    {
        var found = AllianceModel.Instance.SearchAllianceInfoList;
        BlackTransitionsManager.AwaitPictures();
        List(found);
        Rect_NoFound.Active = found.Count == 0;
    }

    /// <summary>Empties field and list, and asks for the best alliances.</summary>
    public void ShowAll()
    {
        InputField_Search.Value = "";
        List([]);
        Rect_NoFound.Active = false;
        OnSearchClick();
    }

    private void List(List<AllianceInfo> alliances) =>
        ListView_Search.Show<AllianceInfo, AllianceInfoItemScript>(alliances, (row, alliance, index) =>
            row.SetData(index, alliance, () => Window_AllianceInfoScript.Open(WindowId, Data, alliance.Id)));

    private void OnSearchClick() => AllianceModel.Instance.CSLeagueSearch(InputField_Search.Value);
}
