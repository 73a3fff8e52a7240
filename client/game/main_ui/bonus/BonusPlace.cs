namespace Tessaroon.Client;

/// <summary>Drives the main interface's <see cref="MainUI_AddResItem"/>, from an object that stays active while that hides.</summary>
public sealed class BonusPlace : Component
{
    private const int AnyResource = 0;

    [Child("Bonus")] private readonly SceneObject chip = null!;

    private MainUI_AddResItem item = null!;

    protected override void OnAwake()
    {
        item = new(chip);
        item.OnAwake();
        NotificationManager.Instance.Add(ApplicationCMD.ADD_RES_UPDATE, Refresh);
    }

    protected override void OnEnable() => Refresh();

    protected override void OnFrame() => item.OnUpdate();

    protected override void OnDestroy() => item?.OnDestroy();

    private void Refresh() => item.InitData(AnyResource);
}
