namespace Tessaroon.Client;

/// <summary>What the mask and the dialog ask of the running guide and tell it. In the game that is <see cref="GuideManager"/>.</summary>
public interface IGuideSteps
{
    int Id { get; }
    bool IsGuide { get; }
    bool IsChapterGuide { get; }
    bool IsFunctionOpenGuide { get; }

    void Next();

    void Skip();

    void SkipSendEvent(int id);

    void RemoveGuide(bool isReconnect);
}
