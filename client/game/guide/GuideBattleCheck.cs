namespace Tessaroon.Client;

/// <summary>Loads the fight that a step of a guide leads into, and opens it.</summary>
public sealed class GuideBattleCheck
{
    [Placeholder] public void Open() { }

    [Placeholder] public void Close() { }

    /// <returns>Whether a fight is on its way.</returns>
    [Placeholder] public bool CheckToBattle(int guideId) => false;
}
