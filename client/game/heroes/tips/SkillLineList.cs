namespace Tessaroon.Client;

/// <summary>Lines behind gold dots, one below the other. Its first child is the model of all.</summary>
public sealed class SkillLineList : Component
{
    private const float InactiveAlpha = 0.55f;

    private int count;

    /// <summary>The words of the lines that are shown.</summary>
    public IEnumerable<string> Lines => Enumerable.Range(0, count).Select(index => WordsOf(Transform.Children[index]).Value);

    public void Clear()
    {
        count = 0;
        EngineUtil.ActiveChildren(Transform, false);
    }

    /// <param name="isActive">A skill that is not learned yet has pale lines without dots.</param>
    public void Add(IEnumerable<string> lines, bool isActive = true)
    {
        foreach (var line in lines) Append(line, hasDot: isActive, isActive ? 1 : InactiveAlpha);
    }

    public void AddTitle(string title) => Append($"<b>{title}</b>", hasDot: false, alpha: 1);

    private static Text WordsOf(Transform line) => line.Children[1].SceneObject.Get<Text>()!;

    private void Append(string words, bool hasDot, float alpha)
    {
        if (count == Transform.ChildCount) Transform.Children[0].SceneObject.Copy(Transform);
        var line = Transform.Children[count++];
        line.SceneObject.Active = true;
        line.Children[0].SceneObject.Active = hasDot;
        var text = WordsOf(line);
        text.Value = words;
        text.Colour = text.Colour.WithAlpha(alpha);
    }
}
