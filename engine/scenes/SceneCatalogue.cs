using System.Reflection;

namespace Tessaroon.Engine;

/// <summary>The scenes of some assemblies, by name.</summary>
public sealed class SceneCatalogue
{
    private readonly SortedDictionary<string, (SceneAttribute Card, Action<SceneContext> Show)> scenes =
        new(StringComparer.OrdinalIgnoreCase);

    public SceneCatalogue(params Assembly[] assemblies)
    {
        foreach (var (method, scene) in MarkedMethods.Of<SceneAttribute>(assemblies))
        {
            var where = $"The scene '{scene.Name}' ({method.DeclaringType?.Name}.{method.Name})";
            if (Delegate.CreateDelegate(typeof(Action<SceneContext>), method, throwOnBindFailure: false) is not Action<SceneContext> show)
                EngineLog.Error($"{where} must take a {nameof(SceneContext)} and answer nothing");
            else if (!scenes.TryAdd(scene.Name, (scene, show)))
                EngineLog.Error($"{where} has the name of another");
        }
    }

    /// <summary>In the order of the alphabet.</summary>
    public IReadOnlyCollection<string> Names => scenes.Keys;

    /// <summary>Null, with a line in the log, when there is no such scene.</summary>
    public Action<SceneContext>? Find(string name)
    {
        if (scenes.TryGetValue(name, out var scene)) return scene.Show;
        EngineLog.Error(ContentError.Unknown("scene", name, Names).Message);
        return null;
    }

    /// <summary>The scenes whose names begin with the group's and a slash, by rank and then by name.</summary>
    public IEnumerable<SceneAttribute> Group(string group) => scenes.Values.Select(scene => scene.Card)
        .Where(card => card.Name.StartsWith(group + "/", StringComparison.OrdinalIgnoreCase))
        .OrderBy(card => card.Rank);

    /// <summary>The scene that bears the name of this one's group, if there is one.</summary>
    public string? FrontOf(string name) => name.LastIndexOf('/') is > 0 and var end && scenes.ContainsKey(name[..end]) ? name[..end] : null;
}
