using System.Globalization;

namespace Tessaroon.Engine;

/// <summary>Outlines the frontmost element under the pointer and tells its path, its box as a template would, and its components.</summary>
internal sealed class ElementNamer : Component
{
    private readonly List<SceneObject> hits = [];
    private DeveloperNote note = null!;
    private Line outline = null!;

    protected override void OnAwake()
    {
        outline = new SceneObject("Outline", Transform).Add(new Line { Closed = true, Thickness = 6, Colour = Colour.Parse("#FF2E9A") });
        note = new(Transform, 150);
    }

    protected override void OnLateFrame()
    {
        HitTest.All(Input.PointerPosition, hits, untouchableToo: true);
        hits.RemoveAll(hit => hit.Transform.IsWithin(Transform.Parent!));

        // Light and haze lie over all that one can point at. What catches the pointer hides the rest.
        var reached = hits.FindIndex(hit => hit.Get<Graphic>()!.Touchable) + 1;
        var found = hits.Take(reached).FirstOrDefault(hit => hit.Transform.Width < Display.Width) ?? hits.FirstOrDefault();
        note.Dock(atTop: Input.PointerPosition.Y < Display.Height / 2f);
        note.Text.Value = found is null ? "Nothing under the pointer" : Describe(found);
        outline.Points.Clear();
        if (found?.Transform is not { Rect: var (min, max) } target) return;
        foreach (var corner in (ReadOnlySpan<Vector2>)[min, new(min.X, max.Y), max, new(max.X, min.Y)])
            outline.Points.Add(outline.Transform.CanvasToLocal(target.LocalToCanvas(corner)));
    }

    private static string Describe(SceneObject found)
    {
        var box = found.Transform.BoundsIn(found.Transform.Parent);
        var around = found.Transform.Parent?.Rect ?? default;
        var place = string.Create(CultureInfo.InvariantCulture,
            $"box=\"{box.Min.X - around.Min.X:0.#} {around.Max.Y - box.Max.Y:0.#} {box.Width:0.#} {box.Height:0.#}\"");
        var parts = found.Components.ToArray().Select(each =>
            each is Image { Sprite: { } sprite } ? $"Image ({sprite.Name})" : each.GetType().Name);
        return $"<color=#FFC83A>{Markup.Escape(found.Path)}</color>\n{place}\n{Markup.Escape(string.Join(", ", parts))}";
    }
}
