namespace Tessaroon.Client;

/// <summary>The Titan tab of the alliance's page: the titan that is up, or the wait for the next one above the last.</summary>
public sealed class AllianceTitansScript(SceneObject root, int windowId) : UIInlineView(root, windowId)
{
    [Child("Scroll View")] private readonly RecyclingList ListView_Titan = null!;

    private List<AllianceTitanInfo?> m_AllianceTitanInfoList = [];

    private static AllianceTitanData Hunt => AllianceModel.Instance.MyAllianceData.AllianceTitanData;

    public override void OnInit()
    {
        m_ViewRoot.Bind(this);
        ListView_Titan.Init(0, OnTitanItemByIndex);
    }

    public override void OnOpen() => ListView_Titan.SetCount(0);

    // The page calls this after every update of the alliance.
    public override void OnUpdateView()
    {
        m_AllianceTitanInfoList = Hunt.GetAllianceTitanInfoList();
        ListView_Titan.SetCount(m_AllianceTitanInfoList.Count, resetPosition: false);
        UpdateView();
    }

    /// <summary>For a patch.</summary>
    public void UpdateView() { }

    private RecyclingItem? OnTitanItemByIndex(RecyclingList list, int index)
    {
        if (m_AllianceTitanInfoList.ElementAtOrDefault(index) is not { } titan) return null;

        var row = list.NewItem(titan.Id < 1 ? "Item1" : "Item2");
        row.Get<AllianceTitanItemScript1>()?.SetData(titan, isAlone: m_AllianceTitanInfoList.Count == 1, list.Transform.Height);
        row.Get<AllianceTitanItemScript2>()?.SetData(Hunt, titan);
        return row;
    }
}
