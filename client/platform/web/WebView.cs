using System.Collections.Specialized;
using System.Net;
using System.Text.RegularExpressions;
using System.Web;

namespace Tessaroon.Client;

/// <summary>Stands where a platform's web view would: it loads a page and shows its title and links. Scripts are kept, not run.</summary>
public sealed partial class WebView : Component
{
    private const int MostLinks = 6, KeptScripts = 20;

    private readonly List<string> scripts = [];
    private HttpCall? loading;
    private PlatformSheet? sheet;

    /// <summary>With the status code, which is 0 when nobody answered.</summary>
    public event Action<int>? PageFinished;

    /// <summary>A link of <see cref="UrlScheme"/>: its command and its arguments.</summary>
    public event Action<string, NameValueCollection>? MessageReceived;

    public event Action? CloseAsked;

    public string UserAgent { get; set; } = "StandInWebView/1.0";
    public string? UrlScheme { get; set; }
    public Colour BackgroundColour { get; set; } = Colour.White;
    public Transform? ReferenceArea { get; set; }
    public bool OpensLinksOutside { get; set; }
    public bool IsShown { get; private set; }

    /// <summary>May hold a credential: never log it.</summary>
    public Uri? Address { get; private set; }

    public string Title { get; private set; } = "";
    public IReadOnlyList<(string Caption, string Target)> Links { get; private set; } = [];
    [Uncalled] public IReadOnlyList<string> Scripts => scripts;

    [GeneratedRegex("<title>([^<]{0,200})</title>", RegexOptions.IgnoreCase)]
    private static partial Regex TitleTag { get; }

    [GeneratedRegex("""<a\s+href="([^"]{1,2000})"\s*>([^<]{1,200})</a>""", RegexOptions.IgnoreCase)]
    private static partial Regex LinkTag { get; }

    public void Load(string address)
    {
        loading?.Abort();
        Address = Http.TryParseAddress(address, out var parsed) ? parsed : null;
        var request = new HttpRequest(address) { Headers = new Dictionary<string, string> { ["User-Agent"] = UserAgent } };
        loading = Http.Send(this, request, Read);
    }

    public void Show() => Draw(isShown: true);

    public void Hide() => Draw(isShown: false);

    public void RunScript(string script)
    {
        scripts.Add(script);
        if (scripts.Count > KeptScripts) scripts.RemoveAt(0);
    }

    /// <summary>As a tap on a link of the page.</summary>
    public void Follow(string target)
    {
        if (!Uri.TryCreate(Address, target, out var link)) return;

        var command = (link.Host + link.AbsolutePath).Trim('/');
        if (link.Scheme == UrlScheme) MessageReceived?.Invoke(command, HttpUtility.ParseQueryString(link.Query));
        else if (OpensLinksOutside) Device.OpenLink(link.AbsoluteUri);
        else Load(link.AbsoluteUri);
    }

    protected override void OnDestroy() => Hide();

    private void Read(HttpCall call)
    {
        if (call.State == HttpState.Aborted) return;

        var page = call.Text;
        Title = WebUtility.HtmlDecode(TitleTag.Match(page).Groups[1].Value);
        Links = [.. LinkTag.Matches(page).Take(MostLinks).Select(link => (Decoded(link, 2), Decoded(link, 1)))];
        Draw(IsShown);
        PageFinished?.Invoke(call.Status);

        static string Decoded(Match link, int group) => WebUtility.HtmlDecode(link.Groups[group].Value);
    }

    private void Draw(bool isShown)
    {
        IsShown = isShown;
        if (sheet.IsAlive) sheet.SceneObject.Destroy();
        sheet = isShown ? PlatformSheet.ShowTexts(Markup.Escape(Title), "", [.. Links.Select(ChoiceOf)]) : null;
        if (sheet is null) return;

        sheet.Get<Image>()!.Colour = BackgroundColour;
        if (ReferenceArea is { } area && area != sheet.Transform.Parent) sheet.Transform.Size = area.Size;
        sheet.Left += Hide + CloseAsked;
    }

    // A sheet ends with its first choice, while a page stays until somebody hides it.
    private (string, Action) ChoiceOf((string Caption, string Target) link) =>
        (Markup.Escape(link.Caption), Show + (Action)(() => Follow(link.Target)));
}
