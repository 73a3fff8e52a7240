namespace Tessaroon.Client;

/// <summary>Tells what a talent does and what it takes.</summary>
public sealed class TalentInfoTipsScript : Component
{
    [Placeholder]
    public void OnOpen(
        Vector2 point, ConfTalentGrid confTalentGrid, TalentTreeLogic talentTreeLogic, bool isActive,
        bool mutexIsActive, bool preIsActive) { }

    [Placeholder] public void OnClose() { }
}
