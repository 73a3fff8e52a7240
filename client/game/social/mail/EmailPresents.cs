namespace Tessaroon.Client;

/// <summary>The presents of a letter in a row that scrolls sideways.</summary>
public sealed class EmailPresents : Component
{
    public void Show(List<DIntList> attachments)
    {
        var view = Get<ScrollView>()!;
        var row = view.Content!;
        EngineUtil.ClearChildrenImmediate(row);
        row.AnchoredPosition = default;
        foreach (var present in attachments.Select(each => each.value).Where(values => values.Count >= 3))
        {
            AwardItemScript1.Create(row.SceneObject).SetItemData((int)present[0], (int)present[1], present[2], 1.2f);
        }
    }
}
