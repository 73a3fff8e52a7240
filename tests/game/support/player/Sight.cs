namespace Tessaroon.Game.Tests;

/// <summary>What a player can see of the stage at this moment, and where a finger reaches it.</summary>
internal static class Sight
{
    private const float Faint = 0.05f;

    /// <summary>Shares of an object's rectangle at which a finger tries it, the middle first.</summary>
    private static readonly Vector2[] Spots = [new(0.5f, 0.5f), new(0.5f, 0.8f), new(0.5f, 0.2f), new(0.2f, 0.5f), new(0.8f, 0.5f)];

    /// <summary>The objects, shown or not, at the end of a path. It may begin anywhere and leave steps out.</summary>
    public static List<SceneObject> At(string path)
    {
        var names = path.Split('/');
        var found = new List<SceneObject>();
        foreach (var root in Stage.Roots) Walk(root.SceneObject, 0);
        return found;

        void Walk(SceneObject each, int passed)
        {
            var matches = each.Name.AsSpan().StartsWith(names[passed]) && each.Name.AsSpan(names[passed].Length) is "" or "(Clone)";
            if (matches && passed == names.Length - 1) found.Add(each);
            else if (matches) passed++;
            foreach (var child in each.Transform.Children) Walk(child.SceneObject, passed);
        }
    }

    /// <summary>The texts that are shown on or below an object, or on the whole stage, in the order of the tree.</summary>
    public static IEnumerable<Text> Texts(SceneObject? within = null) =>
        (within?.GetAllBelow<Text>() ?? Stage.FindAll<Text>()).Where(text => text.Value != "" && text.Enabled && IsShown(text.SceneObject));

    /// <summary>Without mark-up and the pictures in it.</summary>
    public static string Words(Text text) => text.Rich ? Plain(text.Value) : text.Value.Trim();

    public static string Plain(string markup) => Markup.Strip(markup).Replace("\uFFFC", "").Trim();

    public static bool IsShown(SceneObject target) => HiddenBy(target) is null;

    /// <summary>The nearest object on or above the target that keeps it from being drawn.</summary>
    public static SceneObject? HiddenBy(SceneObject target) => Upwards(target).FirstOrDefault(each =>
        !each.Active || each.IsDestroyed || each.Get<Canvas>() is { Enabled: false } || each.Get<CanvasGroup>() is { Alpha: < Faint });

    public static IEnumerable<SceneObject> Upwards(SceneObject? from)
    {
        for (; from is not null; from = from.Transform.Parent?.SceneObject) yield return from;
    }

    /// <summary>A point of the screen at which a press goes to the target, or to the button that it is part of.</summary>
    public static Vector2? Spot(SceneObject target)
    {
        if (!IsShown(target)) return null;
        var rect = target.Transform.Rect;
        foreach (var share in Spots)
        {
            var point = target.Transform.LocalToScreen(rect.Min + rect.Size * share);
            if (IsOnScreen(point) && Reaches(point, target)) return point;
        }

        return null;
    }

    /// <summary>Why the target has no <see cref="Spot"/>.</summary>
    public static string Obstacle(SceneObject target)
    {
        if (HiddenBy(target) is { } hidden) return hidden == target ? $"{target} is hidden" : $"{target} is hidden with {hidden.Name}";
        var middle = Hand.Middle(target);
        if (!IsOnScreen(middle)) return $"{target} is off the screen, at {middle}";
        return Pointer.ObjectAt(middle) is { } top ? $"{target} is covered by {top}" : $"{target} catches no pointer";
    }

    public static bool IsLocked(SceneObject target) =>
        target.GetAbove<Selectable>() is { Interactable: false } or GameButton { IsButtonEnable: false };

    /// <summary>The way that a list around the target has to be dragged to show it; null if no list that can be reached hides it.</summary>
    public static (ScrollView List, Vector2 Way)? ScrollTo(SceneObject target)
    {
        if (!IsShown(target)) return null;
        foreach (var list in Upwards(target).Select(each => each.Get<ScrollView>()).OfType<ScrollView>())
        {
            if (list.Content is null || !target.Transform.IsWithin(list.Content) || Spot(list.SceneObject) is null) continue;
            var middle = Hand.Middle(target);
            var way = (Hand.Middle(list.Viewport.SceneObject) - middle) * new Vector2(list.Horizontal ? 1 : 0, list.Vertical ? 1 : 0);
            var isInView = list.Viewport.Rect.Contains(list.Viewport.ScreenToLocal(middle));
            if (!isInView && way.Length() > Pointer.DragThreshold) return (list, way);
        }

        return null;
    }

    private static bool IsOnScreen(Vector2 point) => new Rect(Vector2.Zero, Display.Size).Contains(point);

    private static bool Reaches(Vector2 point, SceneObject target)
    {
        if (Pointer.ObjectAt(point) is not { } top) return false;
        if (top.Transform.IsWithin(target.Transform)) return true;
        if (target.GetAbove<Selectable>() is { } widget) return top.GetAbove<Selectable>() == widget;

        // A caption or picture that lets the pointer pass, to what lies behind it.
        List<SceneObject> seen = [];
        HitTest.All(point, seen, untouchableToo: true);
        return seen.TakeWhile(each => each != top).Any(each => each.Transform.IsWithin(target.Transform));
    }
}
