namespace Tessaroon.Client;

/// <summary>The presents of a letter in a row that scrolls sideways: goods first, then heroes, troops and artifacts.</summary>
public sealed class EmailPresents : Component
{
    public void Show(List<DIntList> attachments)
    {
        var row = Get<ScrollView>()!.Content!;
        EngineUtil.ClearChildrenImmediate(row);
        row.AnchoredPosition = default;

        var presents =
            from attachment in attachments
            where attachment.value.Count >= 3
            let kind = (RootType)attachment.value[0]
            let id = (int)attachment.value[1]
            let place = PlaceOf(kind, id)
            where place is not null
            orderby place
            select (kind, id, attachment.value);
        foreach (var (kind, id, values) in presents)
        {
            ResultCells.Add(row.SceneObject, kind, id, values[2], isShowEffect: true, level: OneOr(values, 3), rank: OneOr(values, 4))
                .ForEach(cell => cell.StartAnimation());
        }
    }

    private static int OneOr(List<uint> values, int index) => (int)Math.Max(values.ElementAtOrDefault(index), 1);

    /// <summary>Null for what no letter can show.</summary>
    private static int? PlaceOf(RootType kind, int id) => kind switch
    {
        RootType.RESOURCE or RootType.ITEM => 0,
        RootType.HEADICON when ConfHeadPhoto.Get(id) is { type: >= 1 and <= 3 } => 0,
        RootType.HERO => 1,
        RootType.TROOP => 2,
        RootType.ARTIFACT => 3,
        _ => null,
    };
}
