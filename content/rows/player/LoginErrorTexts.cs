/*
 * Gives the words for failed logins and broken connections. There is no logic here: Write hands
 * each key to Text with the English and the German words. The first eight texts end in a bracketed
 * {0} for an error number and the rest have no placeholder, so a number can be shown only with
 * that first group.
 */
namespace Tessaroon.Rows;

/// <summary>Why the account service or the network said no. The number in brackets is for whoever is asked for help.</summary>
internal sealed class LoginErrorTexts : RowSet
{
    protected override void Write()
    {
        Text("system_error_timeout", "The server took too long. ({0})", "Der Server hat zu lange gebraucht. ({0})");
        Text("system_error_dns", "The server can't be found. ({0})", "Der Server ist nicht zu finden. ({0})");
        Text("system_error_server_error", "The server's answer made no sense. ({0})", "Die Antwort des Servers ergab keinen Sinn. ({0})");
        Text("system_error_ssl", "No safe connection could be made. ({0})", "Es kam keine sichere Verbindung zustande. ({0})");
        Text("system_error_connection_lost", "The connection is gone. ({0})", "Die Verbindung ist weg. ({0})");
        // The words name no cause, so they suit an error that none of the other keys describes.
        Text("system_error_new", "That didn't work. Try again. ({0})", "Das hat nicht geklappt. Versuch es noch mal. ({0})");
        Text("sdk_token_error", "Your login has run out. Log in again. ({0})", "Deine Anmeldung ist abgelaufen. Melde dich neu an. ({0})");
        Text("sdk_server_error", "The account service has trouble. ({0})", "Der Kontodienst hat Schwierigkeiten. ({0})");
        Text("user_alexist", "That account exists already.", "Dieses Konto gibt es schon.");
        Text("no_record", "There is no such account.", "Dieses Konto gibt es nicht.");
        Text("email_already_exist", "That e-mail address is taken.", "Diese E-Mail-Adresse ist vergeben.");
        // Speaks of accounts on this computer, while no_record does not say where it looked.
        Text(
            "email_not_exist",
            "No account on this computer has that e-mail address.", "Kein Konto auf diesem Rechner hat diese E-Mail-Adresse.");
        // Names both, without telling which of the two was wrong.
        Text("user_password_error", "Name and password don't match.", "Name und Passwort passen nicht zusammen.");
        Text("verfy_code_error", "That code is wrong.", "Dieser Code stimmt nicht.");
        Text("verfy_code_limit", "Too many codes. Wait a little.", "Zu viele Codes. Warte ein wenig.");
        Text("device_login_limit", "This device has too many accounts.", "Dieses Gerät hat zu viele Konten.");
        Text("user_in_blacklist", "This account is barred.", "Dieses Konto ist gesperrt.");
        Text("client_time_set_error", "Your device's clock is wrong. Please set it.", "Die Uhr deines Geräts geht falsch. Stell sie.");
    }
}
