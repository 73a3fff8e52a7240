namespace Tessaroon.Client.Tests;

/// <summary>A guide that stands still at one step and writes down what it is told.</summary>
internal sealed class RecordedGuide : IGuideSteps
{
    public int Id { get; set; } = 100102;
    public bool IsGuide { get; set; } = true;
    public bool IsChapterGuide { get; set; }
    public bool IsFunctionOpenGuide { get; set; }
    public List<string> Heard { get; } = [];

    public void Next() => Heard.Add("next");

    public void Skip() => Heard.Add("skip");

    public void SkipSendEvent(int id) => Heard.Add($"report {id}");

    public void RemoveGuide(bool isReconnect) => Heard.Add("remove");

    /// <summary>A copy of the template on the guide's layer.</summary>
    public static SceneObject View(string template) =>
        EngineUtil.CreateObject(ResourcePath.GetUITemplatePath(template), LayerManager.GetLayerContainer(LayerType.GuideLayer))!;
}
