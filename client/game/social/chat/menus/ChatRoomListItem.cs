namespace Tessaroon.Client;

/// <summary>A language or a room in the room list, plain or marked.</summary>
public sealed class ChatRoomListItem : Component
{
    [Child("Text")] private readonly Text mNameText = null!;
    [Child("Mark")] private readonly SceneObject selectImg = null!;

    private Action? pick;

    public void SetItemData(string name, bool isSelected, Action picked)
    {
        mNameText.Value = name;
        pick = picked;
        SetItemSelect(isSelected);
    }

    public void SetItemSelect(bool isSelected) => selectImg.Active = isSelected;

    protected override void OnAwake() => Get<GameButton>()!.Clicked += () => pick?.Invoke();
}
