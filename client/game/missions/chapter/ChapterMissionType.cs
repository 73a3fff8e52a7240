namespace Tessaroon.Client;

/// <summary>The values of a chapter task's <c>objectiveType</c> that mean something to the client.</summary>
public enum ChapterMissionType
{
    UseSupplyItem = 9,
    ViewHeroTalent = 107,
}
