namespace Tessaroon.Engine;

/// <summary>Something that a clip sets off: a call of a component's method, a key for the player's listeners, or both.</summary>
public sealed class ClipCue : INamesThings
{
    /// <summary>Without a time it comes at the end.</summary>
    public float? Time { get; init; }

    /// <summary>What <see cref="ClipPlayer.Cued"/> is raised with.</summary>
    public string? Key { get; init; }

    /// <summary>The name of a public method of a component on the object at <see cref="Path"/>.</summary>
    public string? Call { get; init; }

    /// <summary>From the player's object; empty for that object itself.</summary>
    public string Path { get; init; } = "";

    /// <summary>The argument, if the method takes a text.</summary>
    public string? Text { get; init; }

    /// <summary>The argument, if the method takes an integer.</summary>
    public int? Number { get; init; }

    // The method is not asked for: code may add the component that has it.
    void INamesThings.CheckNames(SceneObject owner)
    {
        if (Path != "" && owner.Find(Path) is null) throw new ContentError($"There is no object '{Path}'");
    }
}
