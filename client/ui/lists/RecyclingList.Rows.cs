namespace Tessaroon.Client;

// Which rows are shown, and where.
public sealed partial class RecyclingList
{
    private readonly List<RecyclingItem> shown = [];
    private readonly RowLengths lengths = new();
    private readonly RowPool pool = new();
    private float guess;
    private bool endIsKnown;
    private int asked;
    private RecyclingItem? taken;

    private float Guess => Math.Max(guess + Spacing, 1);

    private void PrepareContent(Transform content)
    {
        foreach (var template in content.Children)
        {
            AddTemplate(template.SceneObject.Name, template.SceneObject);
            template.SceneObject.Active = false;
        }

        if (Horizontal) content.Place(Vector2.Zero, Vector2.UnitY, new(0, 0.5f), default, default);
        else content.Place(Vector2.UnitY, Vector2.One, new(0.5f, 1), default, default);
    }

    private float StartOf(int index) => Padding + lengths.StartOf(index);

    private float EndOf(int index) => Padding + lengths.StartOf(index + 1);

    private void Fill()
    {
        for (var place = 0; place < shown.Count; place++) Measure(shown[place], keepsLater: EndOf(shown[place].Index) <= Position);

        var keep = Math.Max(RecycleDistance, CreateDistance);
        while (shown.Count > 0 && StartOf(shown[^1].Index) > Position + ViewSize + keep) ReturnAt(shown.Count - 1);
        while (shown.Count > 0 && EndOf(shown[0].Index) < Position - keep) ReturnAt(0);

        while (shown.Count == 0 && lengths.Count > 0) Append(lengths.IndexAt(Position));
        while (shown.Count > 0 && shown[^1].Index + 1 < lengths.Count && EndOf(shown[^1].Index) < Position + ViewSize + CreateDistance)
        {
            Append(shown[^1].Index + 1);
        }

        while (shown.Count > 0 && shown[0].Index > 0 && StartOf(shown[0].Index) > Position - CreateDistance)
        {
            if (Ask(shown[0].Index - 1) is not { } item) break;
            shown.Insert(0, item);
            Measure(item, keepsLater: true);
        }

        pool.HideReturned();
        Content!.SetSize(Horizontal ? Axis.Horizontal : Axis.Vertical, ContentSize);
        foreach (var item in shown) Place(item);
    }

    private void Append(int index)
    {
        if (Ask(index) is not { } item)
        {
            lengths.Resize(index, 0);
            endIsKnown = true;
            return;
        }

        shown.Add(item);
        Measure(item, keepsLater: false);
        if (!endIsKnown && index + 1 == lengths.Count) lengths.Resize(index + 2, Guess);
    }

    private RecyclingItem? Ask(int index)
    {
        asked = index;
        taken = null;
        RecyclingItem? item;
        try
        {
            item = provider!(this, index);
        }
        catch (Exception error)
        {
            // The row stays as far as it was filled, so that those after it can still be reached.
            Log.Error($"{this}: row {index} failed: {error}");
            item = taken;
        }

        if (taken is not null && taken != item) pool.Return(taken);
        return item;
    }

    /// <param name="keepsLater">The rows after it stay where the player sees them.</param>
    private void Measure(RecyclingItem item, bool keepsLater)
    {
        var length = Math.Max(Along(item.Transform.Size) + Spacing, 1);
        var growth = length - lengths[item.Index];
        if (growth == 0) return;
        lengths[item.Index] = length;
        if (keepsLater) Advance(growth);
    }

    private void Place(RecyclingItem item)
    {
        var row = item.Transform;
        var min = row.AnchorMin;
        var max = row.AnchorMax;
        var position = row.AnchoredPosition;
        var delta = row.SizeDelta;
        var length = Along(row.Size);
        if (Horizontal)
        {
            min.X = max.X = 0;
            delta.X = length;
            position.X = StartOf(item.Index) + length * row.Pivot.X;
        }
        else
        {
            min.Y = max.Y = 1;
            delta.Y = length;
            position.Y = -StartOf(item.Index) - length * (1 - row.Pivot.Y);
        }

        if (min != row.AnchorMin || max != row.AnchorMax) row.Place(min, max, row.Pivot, position, delta);
        else if (position != row.AnchoredPosition) row.AnchoredPosition = position;
    }

    /// <summary>The last one first, so that each index gets its own object back.</summary>
    private void ReturnAll()
    {
        while (shown.Count > 0) ReturnAt(shown.Count - 1);
    }

    private void ReturnAt(int place)
    {
        pool.Return(shown[place]);
        shown.RemoveAt(place);
    }
}
