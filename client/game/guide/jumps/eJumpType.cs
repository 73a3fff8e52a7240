namespace Tessaroon.Client;

/// <summary>Where a jump that is described by data leads.</summary>
public enum eJumpType
{
    None = 0,
    HomeBuilding = 1,
    HomeGrid = 2,
    MapS1Chapter = 3,
    MapS2Chapter = 4,
    QuestMap = 5,
    VureRev = 6,
    MapS3Chapter = 7,
    HomeScreenPos = 8,
}
