namespace Tessaroon.Client;

/// <summary>The frame of a dialog or a confirmation: as high as its message, with a ribbon as wide as its title.</summary>
public sealed class QuestionBox : Component
{
    private const float LeastTextHeight = 150, MostTextHeight = 700, RibbonEnds = 250, LeastRibbonWidth = 420;

    public Text Title = null!;
    public Text Message = null!;

    [Child("Ribbon")] private readonly Transform ribbon = null!;

    /// <summary>Null shows as nothing. What exceeds the room shrinks.</summary>
    public void Say(string? title, string? message)
    {
        Title.Value = title ?? "";
        Message.Value = message ?? "";
        ribbon.SceneObject.Active = Title.Value != "";
        ribbon.Width = Math.Max(Math.Min(Title.PreferredWidth, Title.Transform.Width) + RibbonEnds, LeastRibbonWidth);
        Transform.Height += Math.Clamp(Message.PreferredHeight, LeastTextHeight, MostTextHeight) - Message.Transform.Height;
    }
}
