namespace Tessaroon.Client;

/// <summary>How a level's node looks in one of its states, by the objects "Rect_State" and "Rect_StateElite" and their kin.</summary>
internal sealed class LevelLook(SceneObject node, string state)
{
    private readonly SceneObject root = node.Find($"Rect_{state}")!;

    public void Show(bool isShown, LevelType type)
    {
        root.Active = isShown;
        root.Find("Disc")!.Active = type is not (LevelType.Boss or LevelType.Pvp);
        root.Find("Ring")?.Active = type != LevelType.Pvp;
        foreach (var variant in (ReadOnlySpan<LevelType>)[LevelType.Elite, LevelType.Boss, LevelType.Pvp])
        {
            root.Find($"Rect_{state}{variant}")!.Active = type == variant;
        }
    }
}
