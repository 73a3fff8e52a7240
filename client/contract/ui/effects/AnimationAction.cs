namespace Tessaroon.Client;

/// <summary>Passes the end of a template's clip on to code: <c>&lt;Cue call="handleOnShowFinished"/&gt;</c>.</summary>
public sealed class AnimationAction : Component
{
    public const string ShowFinishedFunctionName = nameof(handleOnShowFinished);

    public Action? OnShowFinished;

    public void handleOnShowFinished() => EventHelper.Do(OnShowFinished);
}
