using System.Text.Json.Nodes;

namespace Tessaroon.Client;

// The account providers. Each knows the same few made-up people, and whoever is chosen is signed in without a password.
internal sealed partial class StandInActivity
{
    private static readonly string[] People = ["Alma", "Bruno", "Cleo"];

    /// <summary>Null for a call that is not about linked accounts.</summary>
    private Action? LinkWork(string method, object?[] arguments) => (method, arguments) switch
    {
        ("GetThirdUsers", []) => TellOfLinks,
        ("BindThirdUser", [int tag]) => () =>
            ShowProvider(tag, "platform_link", People.Select(person => (person, (Action)(() => Link(tag, person))))),
        ("UnBindThirdUser", [int tag]) => () => ChangeLinks(accounts => accounts.Unlink(tag)),
        ("SwitchThirdUser", [int tag]) => () => ShowProvider(tag, "platform_account", CitiesOf(tag)),
        _ => null,
    };

    private static void ShowProvider(int tag, string textKey, IEnumerable<(string, Action)> choices) =>
        PlatformSheet.ShowTexts(GameText.Of($"provider_{tag}"), GameText.Of(textKey), [.. choices]);

    /// <summary>The guests of this device are offered too, so that no switch leaves a city out of reach.</summary>
    private IEnumerable<(string, Action)> CitiesOf(int tag)
    {
        var known = Accounts;

        // Who has just logged out is nowhere, and may want to go back.
        var here = SDKManager.Instance.AwaitsChoice ? null : known.Current;
        foreach (var person in People)
        {
            var token = known.TokenOf(tag, person);
            if (token is not null && token == here) continue;
            if (token is null) yield return (GameText.Of("platform_account_new_of", person), () => AskToBegin(person, Enter));
            else yield return (person, Enter);

            void Enter() => SwitchTo(accounts => accounts.EnterLinked(tag, person));
        }

        var guests = known.Tokens.Index().Where(each => each.Item != here && known.IsGuest(each.Item));
        foreach (var (index, token) in guests.TakeLast(Guests))
        {
            yield return (GameText.Of("platform_account_guest", index + 1), () => SwitchTo(accounts => accounts.Enter(token)));
        }
    }

    /// <summary>A new city begins with its tutorial, which is a long way back from a slip of the finger.</summary>
    private static void AskToBegin(string person, Action begin) => WindowManager.ShowWindow(
        WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(
            GameText.Of("platform_account_begin_title"), GameText.Of("platform_account_begin", person), begin,
            NotarizeID: "platform_account_begin_yes", CancelID: "platform_account_begin_no"));

    private void SwitchTo(Func<StandInAccounts, string> enter) => WithAccounts(
        accounts =>
        {
            var token = entered = enter(accounts);
            Answer("OnSwitchThirdUserSuccess", Json.Write(new JsonObject
            {
                ["Token"] = token,
                ["Sign"] = token,
                ["ChannelId"] = Facts["SDKChannelId"],
                ["DeviceId"] = accounts.DeviceId,
            }));
        },
        () => Answer("OnBindThirdUserFail", Failure(Broken)));

    private void Link(int tag, string person)
    {
        if (Accounts.TokenOf(tag, person) is null) ChangeLinks(accounts => accounts.Link(tag, person));
        else Answer("OnBindThirdUserFail", Failure(SDKConstants.CODE_USER_HASBINDED));
    }

    private void ChangeLinks(Action<StandInAccounts> change) =>
        WithAccounts(change + (_ => TellOfLinks()), () => Answer("OnBindThirdUserFail", Failure(Broken)));

    private void TellOfLinks()
    {
        var known = Accounts;
        Answer("OnThirdUsersChanged", Json.Write(new JsonObject
        {
            ["fb_name"] = known.PersonOf(SDKConstants.TAG_FACEBOOK),
            ["gp_name"] = known.PersonOf(SDKConstants.TAG_GOOGLE),
            ["gc_name"] = known.PersonOf(SDKConstants.TAG_GAMECENTER),
            ["email"] = known.Addresses.FirstOrDefault(each => each.Value == known.Current).Key,
        }));
    }
}
