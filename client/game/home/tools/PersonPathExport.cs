/*
 * Fills the inherited dictionary on awake from the active children, keyed by the number in their
 * names, so that the base class can draw and export them.
 */
namespace Tessaroon.Client;

/// <summary>Exports its active children "Path_1", "Path_2", … with their active children as the points.</summary>
public sealed class PersonPathExport : PointExport
{
    protected override void OnAwake()
    {
        foreach (var path in ActiveChildren(Transform))
        {
            var name = path.SceneObject.Name;
            // Only the prefix is cut away, so "Path_7" and a bare "7" both give 7, and the second
            // is logged and left out.
            if (!int.TryParse(name.Replace("Path_", ""), out var id)) Log.Error($"路径命名错误,name={name}");
            else if (!pathPointDict.TryAdd(id, ActiveChildren(path))) Log.Error($"路径Id重复,id={id}");
        }
    }

    private static List<Transform> ActiveChildren(Transform parent) =>
        [.. parent.Children.ToArray().Where(child => child.SceneObject.Active)];
}
