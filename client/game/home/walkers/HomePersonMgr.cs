namespace Tessaroon.Client;

/// <summary>The citizens. They come and go at once when the City Hall grows.</summary>
public sealed class HomePersonMgr(SceneObject container) : PersonCrowd(container)
{
    public override void OnOpen()
    {
        base.OnOpen();
        NotificationManager.Instance.Add(ApplicationCMD.UPDATE_PERSON_DATA, RefreshPersonData);
    }

    public override void OnClose()
    {
        base.OnClose();
        NotificationManager.Instance.Remove(ApplicationCMD.UPDATE_PERSON_DATA, RefreshPersonData);
    }

    protected override bool Belongs(ConfPersonPath row, int level) =>
        level >= row.strongholdLv && (row.disappearLv == 0 || level < row.disappearLv);
}
