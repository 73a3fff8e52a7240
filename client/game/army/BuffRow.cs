namespace Tessaroon.Client;

/// <summary>One bonus in percent. With a button on its object, a tap explains it.</summary>
public sealed class BuffRow : Component
{
    private static readonly Vector2 TipAbove = new(0, 0.7f);

    public Text? Title;

    [Child("Icon")] private readonly Image icon = null!;
    [Child("Text")] private readonly Text value = null!;

    private BuffKind? kind;

    public void Show((BuffKind Kind, int Percent) buff)
    {
        kind = buff.Kind;
        icon.SetSprite(IconType.TroopsIcon, kind.Icon);
        Title.SetI18N(kind.TitleKey);
        value.SetI18N("UI_Window_EditTeamScript_16", buff.Percent);
    }

    protected override void OnAwake() => Get<GameButton>()?.Clicked += () => kind?.Explain(Transform.WorldPosition + TipAbove);
}
