/*
 * Numbers the steps that DataCollectionManager.Record sends as ids; each line starts at a fixed
 * number, and the names after it count on from there.
 */
namespace Tessaroon.Client;

/// <summary>The steps of start-up and login that are counted: keys of <see cref="ConfLoadData"/>.</summary>
public enum FlowStep
{
    SdkFailed = 1, SdkStarted,
    /// <summary>
    /// TokenLoginFailed is 4 and TokenLoginDone 5, so a name inserted between them would move the
    /// later one to another row.
    /// </summary>
    TokenLogin = 3, TokenLoginFailed, TokenLoginDone,
    AssetsBegun = 6, AssetsDone,
    NoticeAsked = 8, NoticeAnswered, NoticeFailed,
    LobbyEnded = 13, LobbyAnswered, LobbyFailed,
    SettingsAsked = 16, SettingsArrived, SettingsGivenUp,
    UpdateStarted = 19, UpdateDone, UpdateRepeated,
    HomeAssetsBegun = 26, HomeAssetsDone,
    InitialDataArrived = 30, PlayerCreated,
    Registration = 32, RegistrationDone, RegistrationFailed,
    Binding = 35, BindingDone, BindingFailed,
    GuestLogin = 38, GuestLoginFailed, GuestLoginDone,
    MinorLogin = 41, MinorLoginFailed, MinorLoginDone,
    EmailLogin = 44, EmailLoginFailed, EmailLoginDone,
    CodeAsked = 47, CodeFailed, CodeSent,
    LoginChosen = 50, RegistrationChosen, GuestChosen,
}
