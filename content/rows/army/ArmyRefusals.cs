namespace Tessaroon.Rows;

/// <summary>Why the server does not let a troop or an artifact grow.</summary>
public sealed class ArmyRefusals : RowSet
{
    public const string Unknown = "army_refusal_unknown";
    public const string Locked = "army_refusal_locked";
    public const string InTeam = "army_refusal_in_team";
    public const string WrongKind = "army_refusal_wrong_kind";
    public const string Capped = "UI_Window_HeroLevelUp_15";
    public const string ArtifactsClosed = "bag_Artifact_Unlock_txt";

    protected override void Write()
    {
        Text(Unknown, "You don't have that one any more.", "Das hast du nicht mehr.");
        Text(Locked, "What is locked stays with you.", "Was gesperrt ist, bleibt bei dir.");
        Text(InTeam, "One of your teams still needs that.", "Eines deiner Teams braucht das noch.");
        Text(WrongKind, "These don't go together.", "Das passt nicht zusammen.");
        Text(Capped, "That is as high as it goes for now.", "Höher geht es im Moment nicht.");
        Text(
            ArtifactsClosed,
            $"Artifacts grow from City Hall {ConstantRows.ArtifactHall} on.",
            $"Artefakte wachsen ab Rathaus {ConstantRows.ArtifactHall}.");
    }
}
