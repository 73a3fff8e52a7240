namespace Tessaroon.Client;

/// <summary>The rows of a list that wait for their next use, by template.</summary>
internal sealed class RowPool
{
    private readonly Dictionary<string, (SceneObject Template, Stack<RecyclingItem> Idle)> kinds = [];

    // A row that is given back and taken again within one fill is never switched off, so a finger on it keeps its press.
    private readonly List<RecyclingItem> justReturned = [];

    public void Add(string name, SceneObject template) => kinds.TryAdd(name, (template, []));

    public RecyclingItem Take(string name, Transform content)
    {
        if (!kinds.TryGetValue(name, out var kind)) throw new ArgumentException($"{content} has no row template '{name}'", nameof(name));
        if (kind.Idle.TryPop(out var item))
        {
            justReturned.Remove(item);
        }
        else
        {
            item = kind.Template.Copy(content).GetOrAdd<RecyclingItem>();
            item.TemplateName = name;
        }

        item.SceneObject.Active = true;
        return item;
    }

    public void Return(RecyclingItem item)
    {
        kinds[item.TemplateName].Idle.Push(item);
        justReturned.Add(item);
    }

    public void HideReturned()
    {
        foreach (var item in justReturned) item.SceneObject.Active = false;
        justReturned.Clear();
    }
}
