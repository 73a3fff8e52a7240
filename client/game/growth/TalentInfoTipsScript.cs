namespace Tessaroon.Client;

/// <summary>Tells what a talent does and what it takes.</summary>
public sealed class TalentInfoTipsScript : Component
{
    public void OnOpen(
        Vector2 point, ConfTalentGrid confTalentGrid, TalentTreeLogic talentTreeLogic, bool isActive,
        bool mutexIsActive, bool preIsActive) { }

    public void OnClose() { }
}
