namespace Tessaroon.Server;

/// <summary>A plain page for trying the client's web view. The game has no wallet.</summary>
internal static class WalletPage
{
    public static WebAnswer In(string language)
    {
        var locale = new Locale();
        locale.Choose(language);
        return WebAnswer.Text("text/html", $"""
            <!DOCTYPE html>
            <title>{locale.Text("wallet_title", [])}</title>
            <a href="olbriskwebview://tokenexpired">{locale.Text("wallet_renew", [])}</a>
            <a href="olbriskwebview://reopenwallet">{locale.Text("wallet_reload", [])}</a>
            <a href="olbriskwebview://close">{locale.Text("wallet_leave", [])}</a>
            """);
    }
}
