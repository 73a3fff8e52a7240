namespace Tessaroon.Client;

/// <summary>An attack of the war in one line. Each name has the colour of its side.</summary>
public sealed class AllianceWarLogItemScript : Component
{
    [Child(".")] private readonly GameButton GameButton_Content = null!;
    [Child("Text_AttackName")] private readonly Text Text_AttackName = null!;
    [Child("Text_AttackPoint")] private readonly Text Text_AttackPoint = null!;
    [Child("Text_DefenderName")] private readonly Text Text_DefenderName = null!;

    private Action? m_Callback;

    public static Colour ColourOf(CampType side) => side == CampType.Own ? Colour.FromBytes(154, 210, 255) : Colour.FromBytes(255, 179, 166);

    public void SetData(AllianceWarLog log, Action? callback)
    {
        m_Callback = callback;
        Write(Text_AttackName, log.AttackMemberInfo);
        Write(Text_DefenderName, log.DefenderMemberInfo);
        Text_AttackPoint.Value = $"+{(int)log.Point}";
    }

    public void Show() => SceneObject.Active = true;

    public void Hide() => SceneObject.Active = false;

    protected override void OnAwake() => GameButton_Content.Clicked += () => EventHelper.Do(m_Callback);

    /// <summary>Somebody who has been taken off the map since has no name left.</summary>
    private static void Write(Text label, WarMemberInfo? member)
    {
        label.Value = member?.Name ?? "…";
        label.Colour = ColourOf(member?.AllianceCampType ?? CampType.None);
    }
}
