namespace Tessaroon.Client;

/// <summary>A column of the opponent's team in the editor.</summary>
public sealed class EditTeamAllianceWarItem : WarHeroCell
{
    private const float FullWidth = 145;

    [Child("Health/Fill")] private readonly Transform hpProgress = null!;

    public static EditTeamAllianceWarItem CreateItem(SceneObject parent) =>
        CellTemplates.Add<EditTeamAllianceWarItem>(GameUINames.EditTeamAllianceWarItem, parent);

    protected override void ShowHealth(WarHeroInfo hero) => hpProgress.Width = hero.Health * FullWidth;
}
