namespace Tessaroon.Client;

/// <summary>Gives a player without a server the troops and artifacts of <see cref="ShowArmy"/>, for scenes and tests.</summary>
public static class MadeUpArmy
{
    /// <summary>The id of the first troop and of the first artifact; the others count on from it.</summary>
    public const int FirstId = 101;

    private const int LockedOne = 9, NewOne = 7;

    /// <param name="times">How often the player has each of them.</param>
    public static void Load(int times = 1)
    {
        var troops = new SCTroopInit();
        troops.troops.AddRange(Repeat(ShowArmy.Troops, times).Select((troop, index) => new DTroop
        {
            id = FirstId + index, confId = troop.Sn, level = troop.Level, exp = 12 * (troop.Level - 1),
            locked = index == LockedOne, isNew = index == NewOne,
        }));
        new SCTroopHandler().OnSCTroopInit(troops);

        var artifacts = new SCEquipmentInit();
        artifacts.equipments.AddRange(Repeat(ShowArmy.Artifacts, times).Select((artifact, index) => new DEquipment
        {
            id = FirstId + index, confId = artifact.Sn, level = artifact.Level, exp = 40 * (artifact.Level - 1), rank = artifact.Rank,
            locked = index == NewOne - 1, isNew = index == NewOne - 2,
        }));
        ArtifactModel.Instance.OnSCEquipmentInit(artifacts);
    }

    private static IEnumerable<T> Repeat<T>(IEnumerable<T> things, int times) => Enumerable.Repeat(things, times).SelectMany(all => all);
}
