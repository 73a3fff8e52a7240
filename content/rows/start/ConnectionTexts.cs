namespace Tessaroon.Rows;

/// <summary>Texts of a lost connection, a kick and a refused login.</summary>
internal sealed class ConnectionTexts : RowSet
{
    private const string Failed = "ui_login_failed_by_many_reasons_";

    protected override void Write()
    {
        Text("reconnect_title_network", "Connection lost", "Verbindung weg");
        Text(
            "reconnect_message_network",
            "The line to your city has dozed off. Check your network and try again.",
            "Die Leitung zu deiner Stadt ist eingenickt. Prüf dein Netz und versuch es noch mal.");
        Text("request_lost", "That did not go through. Please try again.", "Das kam nicht an. Bitte versuch es noch mal.");
        Text("reconnect_title_server_admin_modification", "Logged out", "Abgemeldet");
        Text(
            "reconnect_message_server_admin_modification",
            "Your account was opened or changed somewhere else. Please log in again.",
            "Dein Konto wurde woanders geöffnet oder geändert. Bitte melde dich neu an.");
        Text("reconnect_title_server_idle", "Dozed off?", "Eingenickt?");
        Text(
            "reconnect_message_server_idle",
            "You were away for a while, so we locked up. Everything is where you left it.",
            "Du warst eine Weile weg, also haben wir abgeschlossen. Alles liegt noch an seinem Platz.");

        Text(Failed + "title", "Login failed", "Anmeldung misslungen");
        Text(Failed + "text_001", "The login got muddled. We start again.", "Die Anmeldung kam durcheinander. Wir fangen neu an.");
        Text(
            Failed + "text_002",
            "The server does not know this key. We get a new one.",
            "Der Schlüssel passt nicht. Wir holen einen neuen.");
        Text(Failed + "text_003", "This account cannot enter right now.", "Dieses Konto kommt gerade nicht hinein.");
        Text(
            Failed + "text_004",
            "Your city could not be loaded. We try again.",
            "Deine Stadt ließ sich nicht laden. Wir versuchen es neu.");
        Text(Failed + "text_005", "This account is in use somewhere else.", "Dieses Konto wird gerade woanders benutzt.");
        Text(
            Failed + "text_006",
            "Your login has run out. Please log in again.",
            "Deine Anmeldung ist abgelaufen. Bitte melde dich neu an.");
        Text(
            Failed + "text_007",
            "This account has changed. Please log in again.",
            "Dieses Konto hat sich geändert. Bitte melde dich neu an.");
        Text(
            Failed + "text_008",
            "This account is not available. Please choose another.",
            "Dieses Konto geht nicht. Bitte wähl ein anderes.");
        Text(Failed + "text_009", "This device is no longer signed in to the account.", "Dieses Gerät ist nicht mehr am Konto angemeldet.");
        Text(
            Failed + "text_010",
            "The gate stays shut for now. Please try again.",
            "Das Tor bleibt vorerst zu. Bitte versuch es noch mal.");
    }
}
