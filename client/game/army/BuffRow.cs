namespace Tessaroon.Client;

/// <summary>One bonus in percent. With a button on its object, a tap explains it.</summary>
public sealed class BuffRow : Component
{
    private static readonly Vector2 TipAbove = new(0, 0.7f);

    public Image Icon = null!;
    public Text? Title;
    public Text Value = null!;

    private BuffKind? kind;

    /// <summary>Fills the first rows and hides the rest.</summary>
    public static void Show(BuffRow[] rows, IReadOnlyList<(BuffKind Kind, int Value)> buffs)
    {
        foreach (var (index, row) in rows.Index())
        {
            row.SceneObject.Active = index < buffs.Count;
            if (index < buffs.Count) row.Show(buffs[index].Kind, buffs[index].Value);
        }
    }

    protected override void OnAwake() => Get<GameButton>()?.Clicked += () => kind?.Explain(Transform.WorldPosition + TipAbove);

    private void Show(BuffKind shown, int percent)
    {
        kind = shown;
        Icon.SetSprite(IconType.TroopsIcon, shown.Icon);
        Title.SetI18N(shown.TitleKey);
        Value.SetI18N("UI_Window_EditTeamScript_16", percent);
    }
}
