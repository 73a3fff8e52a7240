namespace Tessaroon.Engine;

/// <summary>The open list of a <see cref="DropDown"/>: a canvas over the whole screen, which closes on a tap beside the rows.</summary>
internal sealed class DropDownList(DropDown owner) : Component, IClickReceiver, IScrollReceiver
{
    private const int AboveEverything = 30000;

    private readonly List<Toggle> rows = [];
    private Transform menu = null!;
    private ScrollView? view;

    public static DropDownList Open(DropDown owner, SceneObject pattern)
    {
        var cover = new SceneObject("DropDownList");
        cover.Add(new Canvas { Order = AboveEverything });
        cover.Add<HitTester>();
        cover.Add(new Image { Colour = Colour.Clear });
        var list = cover.Add(new DropDownList(owner));
        list.Fill(pattern);
        list.KeepOnScreen();
        list.ShowChoice();
        return list;
    }

    /// <summary>Ticks the chosen row and brings it into view.</summary>
    public void ShowChoice()
    {
        for (var index = 0; index < rows.Count; index++) rows[index].SetSilently(index == owner.Value);
        view?.VerticalPosition = 1 - owner.Value / Math.Max(rows.Count - 1f, 1);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.PressHit == SceneObject) owner.Close();
    }

    // Taken, so that the wheel beside the list is no pinch for the map below.
    public void OnScroll(PointerEvent pointer) { }

    // A press on the list takes the focus away, and Escape would then close the window instead of the list.
    protected override void OnFrame() => owner.TakeFocus();

    private void Fill(SceneObject pattern)
    {
        menu = pattern.Copy(pattern.Transform.Parent).Transform;
        menu.SetParent(Transform, keepWorld: true);
        menu.SceneObject.Active = true;
        var top = menu.BoundsIn(Transform).Max.Y;

        var first = menu.SceneObject.GetBelow<Toggle>(inactiveToo: true)!.SceneObject;
        var column = first.Transform.Parent!;
        for (var index = 0; index < owner.Options.Length; index++) AddRow(first.Copy(column), index);
        first.DestroyNow();

        if (column.SceneObject.Get<LayoutGroup>() is null)
            column.SceneObject.Add(new VerticalLayout { ControlsWidth = true, ExpandsWidth = true });
        column.SceneObject.GetOrAdd<FitContent>().FitsHeight = true;
        Layout.RebuildNow(menu);
        view = menu.SceneObject.GetBelow<ScrollView>();
        if (view is not null) menu.Height -= Math.Max(view.Viewport.Height - column.Height, 0);
        menu.AnchoredPosition += new Vector2(0, top - menu.BoundsIn(Transform).Max.Y);
    }

    private void AddRow(SceneObject row, int index)
    {
        row.Name = $"Option {index}";
        row.Active = true;
        row.GetBelow<Text>(inactiveToo: true)?.Value = owner.Options[index];
        var toggle = row.Get<Toggle>()!;
        toggle.Group = null;
        toggle.Changed += _ =>
        {
            owner.Close();
            owner.TakeFocus();
            owner.Value = index;
        };
        rows.Add(toggle);
    }

    /// <summary>Without room below it opens upwards.</summary>
    private void KeepOnScreen()
    {
        var screen = Transform.Rect;
        var box = menu.BoundsIn(Transform);
        var field = owner.Transform.BoundsIn(Transform);
        var corner = box.Min.Y < screen.Min.Y ? new(box.Min.X, field.Max.Y + field.Min.Y - box.Max.Y) : box.Min;
        menu.AnchoredPosition += Vector2.Min(Vector2.Max(corner, screen.Min), screen.Max - box.Size) - box.Min;
    }
}
