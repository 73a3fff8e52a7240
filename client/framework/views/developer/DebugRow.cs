namespace Tessaroon.Client;

/// <summary>The line of a window, a screen or an action in the debug panel.</summary>
public sealed class DebugRow : Component
{
    [Child("Face/Id")] private readonly Text id = null!;
    [Child("Face/Run")] private readonly SceneObject runSign = null!;
    [Child("Face/Open")] private readonly SceneObject openSign = null!;
    [Child("Face/Words/Name")] private readonly Text title = null!;
    [Child("Face/Words/Remark")] private readonly Text remark = null!;

    public void MarkOpen(bool isOpen) => openSign.Active = isOpen;

    internal void Show(DebugEntry entry)
    {
        id.Value = $"{entry.Id}";
        runSign.Active = entry.Id is null;
        title.Value = entry.Name;
        remark.Value = entry.Remark;
        remark.SceneObject.Active = entry.Remark != "";
    }
}
