namespace Tessaroon.Client;

/// <summary>Stands where the account's web page would change the head picture and lead on to the name.</summary>
public sealed class ProfilePage : StandInPage
{
    [Child("Sheet/GameButton_Close")] private readonly GameButton close = null!;
    [Child("Sheet/Rename")] private readonly GameButton rename = null!;
    [Child("Sheet/Faces")] private readonly ScrollViewLoop faces = null!;

    internal static void Show()
    {
        if (Make<ProfilePage>("Shell/ProfilePage") is not { } page) return;

        page.close.Clicked += page.Leave;
        page.rename.Clicked += () => page.End(() => Window_ChangeNameScript.Open(""));
        NotificationManager.Instance.Add(ApplicationCMD.SCHumanUpdate, page.ShowFaces, page);
        page.ShowFaces();
    }

    protected override void Leave() => End(() => { });

    private void ShowFaces() => faces.Show<ConfHeadPhoto, HeadItemScript>(
        PlayerAvatarModel.Instance.GetConfHeadPhotos(AvatarParts.Picture), HeadItemScript.Template, Fill, fromTop: false);

    private void Fill(HeadItemScript cell, ConfHeadPhoto row)
    {
        cell.InitUI(row, () => Take(row), null);
        cell.Mark(PlayerAvatarModel.Instance.Wears(row));
    }

    /// <summary>The page lies above the game's tips, so it makes room for the one that refuses.</summary>
    private void Take(ConfHeadPhoto row)
    {
        if (PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.NICKNAME_AVATAR_CHANGE)) Leave();
        else SDKManager.Instance.SetHeadPicture(row.sn);
    }
}
