namespace Tessaroon.Rows;

/// <summary>Texts of the login window, the e-mail forms and the bans.</summary>
internal sealed class LoginTexts : RowSet
{
    protected override void Write()
    {
        Text("login_common_desc_001", "Opening the gate", "Das Tor geht auf");
        Text("game_about_account_001", "Account {0}", "Konto {0}");
        Text("game_about_version_001", "Version {0}", "Version {0}");
        Text("developer_address", "Address", "Adresse");
        Text("developer_account", "Account", "Konto");
        WriteForms();
        WriteBans();
    }

    private void WriteForms()
    {
        Text("nft_login_title", "Welcome back", "Da bist du ja");
        Text("nft_register_title", "A new city", "Eine neue Stadt");
        Text("nft_bind_email_title", "Keep your city", "Stadt sichern");
        Text("nft_login_btn", "Log in", "Anmelden");
        Text("nft_regist_btn", "Found my city", "Stadt gründen");
        Text("connect_your_email_btn_name", "Connect", "Verbinden");
        Text("login_sub_account", "Use a sub-account", "Mit Unterkonto");
        Text("login_main_account", "Use my e-mail", "Mit meiner E-Mail");
        Text("your_username_of_email", "Your e-mail address", "Deine E-Mail-Adresse");
        Text("your_username_of_sub_account", "Name of the sub-account", "Name des Unterkontos");
        Text("your_verify_code", "Code from the mail", "Code aus der Mail");
        Text("your_password", "Password", "Passwort");
        Text("platform_mail_title", "You have mail", "Du hast Post");
        Text(
            "platform_mail",
            "No letter leaves this computer, so here is the code for {0}:<br><size=80>{1}</size>",
            "Kein Brief verlässt diesen Rechner, hier also der Code für {0}:<br><size=80>{1}</size>");
        Text("send_code", "Send code", "Code senden");
        Text("resend_code", "Again in ", "Neu in ");
        Text("incorrect_email_format", "That is no e-mail address.", "Das ist keine E-Mail-Adresse.");
        Text("email_cannot_empty", "Please fill in the first line.", "Bitte füll die erste Zeile aus.");
        Text("verifycode_cannot_empty", "The code is missing.", "Der Code fehlt.");
        Text("password_cannot_empty", "The password is missing.", "Das Passwort fehlt.");
        Text("system_error_code_too_much_mistake", "Too many wrong codes. Send a new one.", "Zu viele falsche Codes. Hol dir einen neuen.");
    }

    private void WriteBans()
    {
        Text("ban_title", "The gate is shut", "Das Tor bleibt zu");
        Text("ban_support", "Ask for help", "Hilfe holen");
        Text("reconnect_message_server_banned_001", "This account is barred. {0}", "Dieses Konto ist gesperrt. {0}");
        Text("reconnect_message_server_banned_time_remaining", " ({0} left)", " (noch {0})");
        Text("message_banned_from_chat", "You may not chat for now. {0}", "Du darfst gerade nicht chatten. {0}");
        Text("message_banned_from_purchase", "You may not buy for now. {0}", "Du darfst gerade nichts kaufen. {0}");
        Text("insufficient_authority", "This account may not do that.", "Das darf dieses Konto nicht.");
    }
}
