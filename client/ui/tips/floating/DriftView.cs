namespace Tessaroon.Client;

/// <summary>Lets lines of one kind rise and fade, at most one a second, and hides itself when the last has gone.</summary>
public abstract class DriftView : Component
{
    public const float ClickIntervalTime = 1;

    [Child("Group_Message")] private readonly SceneObject groupMessage = null!;
    [Child("MessageTra")] private readonly Transform lineParent = null!;

    private float clickTime = float.NegativeInfinity;

    public void ClearTra()
    {
        EngineUtil.ClearChildrenImmediate(lineParent);
        SceneObject.Active = false;
    }

    protected override void OnFrame()
    {
        if (lineParent.ChildCount == 0) SceneObject.Active = false;
    }

    protected static string TextOf(string? context, bool isKey) =>
        (isKey ? GameText.Of(context) : context) ?? "";

    /// <returns>The line to fill, or null when the last one is too young.</returns>
    protected TLine? AddOneItem<TLine>(float tipHeight) where TLine : DriftLine
    {
        if (Time.Unscaled - clickTime < ClickIntervalTime) return null;
        clickTime = Time.Unscaled;

        // Two would rise through each other.
        foreach (var older in lineParent.Children) older.SceneObject.Get<DriftLine>()?.Vanish();
        lineParent.LocalPosition = new(0, tipHeight);
        var line = UIHelper.AddChild(lineParent.SceneObject, groupMessage);
        line.Active = true;
        return line.Get<TLine>();
    }
}
