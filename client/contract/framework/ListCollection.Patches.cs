/*
 * Raises OnChange after each change made through these members. They hide those of the base class
 * and do not override them, so a change through a reference of the base type raises nothing.
 */
namespace Tessaroon.Client;

public sealed partial class ListCollection<T>
{
    public delegate void ChangedEventHandler(object sender, EventArgs e);

    public event ChangedEventHandler? OnChange;

    public new T this[int index]
    {
        get => base[index];
        set
        {
            base[index] = value;
            Changed();
        }
    }

    /// <summary>
    /// The named arguments choose the Insert below, which raises the event.
    /// </summary>
    public new void Add(T value) => Insert(value: value, index: Count);

    public void Insert(T value, int index)
    {
        base.Insert(index, item: value);
        Changed();
    }

    public new bool Remove(T value)
    {
        var removed = base.Remove(value);
        if (removed) Changed();
        return removed;
    }

    public new void Clear()
    {
        base.Clear();
        Changed();
    }

    private void Changed() => OnChange?.Invoke(this, EventArgs.Empty);
}
