namespace Tessaroon.Client;

/// <summary>The usual way to fill a <see cref="ScrollViewLoop"/>.</summary>
public static class LoopGrids
{
    /// <summary>Shows one cell of the template for each item.</summary>
    /// <param name="fromTop">Otherwise the list stays where it is.</param>
    public static void Show<TItem, TCell>(
        this ScrollViewLoop grid, IReadOnlyList<TItem> items, string template, Action<TCell, TItem> fill, bool fromTop)
        where TCell : Component => grid.Show(items, CellTemplates.Load(template), fill, fromTop);

    /// <summary>The same for a cell that stands in the window's own template.</summary>
    public static void Show<TItem, TCell>(
        this ScrollViewLoop grid, IReadOnlyList<TItem> items, SceneObject template, Action<TCell, TItem> fill, bool fromTop)
        where TCell : Component
    {
        grid.MaxCount = items.Count;
        grid.OnUpdateItem = (index, cell) =>
        {
            cell.Active = index < items.Count;
            if (cell.Active) fill(cell.Get<TCell>()!, items[index]);
        };
        grid.CreateCells(template);
        if (fromTop) grid.InitScrollView(0, forceIndex: true, startTop: true);
        else grid.Refill();
    }
}
