namespace Tessaroon.Client;

/// <summary>The kinds of places that a jump leads to.</summary>
public enum eJumpType
{
    None, HomeBuilding, HomeGrid, MapS1Chapter, MapS2Chapter, QuestMap, VureRev, MapS3Chapter, HomeScreenPos,
}
