namespace Tessaroon.Rows;

/// <summary>What the player is told when the files of the city cannot be used. {0} is the path of the file, {1} the time of the copy.</summary>
internal sealed class StorageTexts : RowSet
{
    protected override void Write()
    {
        Text(
            "storage_InUse",
            "The game is already open. Play there, or close it and try again.",
            "Das Spiel ist schon offen. Spiel dort weiter, oder schließ es und versuch es noch einmal.");
        Text(
            "storage_Damaged",
            "The file of your city is damaged. Put a copy of it back, or move it away to begin a new city.\n{0}",
            "Die Datei deiner Stadt ist beschädigt. Leg eine Kopie zurück, oder verschieb sie, um neu anzufangen.\n{0}");
        Text(
            "storage_Damaged_copy",
            "The file of your city is damaged. You can play on with its copy of {1:d\u00a0MMMM\u00a0yyyy, HH:mm}. " +
            "The damaged file is kept.\n{0}",
            "Die Datei deiner Stadt ist beschädigt. Du kannst mit ihrer Kopie vom {1:d.M.yyyy, HH:mm} Uhr weiterspielen. " +
            "Die beschädigte Datei bleibt erhalten.\n{0}");
        Text(
            "storage_DamagedRecord",
            "Your city cannot be read. Quit first, then put a copy of its file back, or move the file away to begin anew.\n{0}",
            "Deine Stadt lässt sich nicht lesen. Beende erst das Spiel. Leg dann eine Kopie der Datei zurück, oder verschieb sie, " +
            "um neu anzufangen.\n{0}");
        Text(
            "storage_DamagedRecord_copy",
            "Your city cannot be read. You can play on with its copy of {1:d\u00a0MMMM\u00a0yyyy, HH:mm}. The damaged file is kept.\n{0}",
            "Deine Stadt lässt sich nicht lesen. Du kannst mit ihrer Kopie vom {1:d.M.yyyy, HH:mm} Uhr weiterspielen. " +
            "Die beschädigte Datei bleibt erhalten.\n{0}");
        Text(
            "storage_ForeignJournal",
            "Beside your city lay changes that belong to another copy of it. \"Try again\" opens the city without them. They are kept here:\n{0}",
            "Neben deiner Stadt lagen Änderungen, die zu einer anderen Kopie gehören. „Noch einmal“ öffnet die Stadt ohne sie. " +
            "Sie sind hier aufgehoben:\n{0}");
        Text(
            "storage_MissingFile",
            "The file of your city is gone. Put it back, or \"Try again\" begins a new city.\n{0}",
            "Die Datei deiner Stadt ist weg. Leg sie zurück, sonst beginnt „Noch einmal“ eine neue Stadt.\n{0}");
        Text(
            "storage_MissingFile_copy",
            "The file of your city is gone. You can play on with its copy of {1:d\u00a0MMMM\u00a0yyyy, HH:mm}. " +
            "Or quit, and put the file back. For a new city, move the copies away too.\n{0}",
            "Die Datei deiner Stadt ist weg. Du kannst mit ihrer Kopie vom {1:d.M.yyyy, HH:mm} Uhr weiterspielen. Oder beende das Spiel " +
            "und leg die Datei zurück. Für eine neue Stadt verschieb auch die Kopien.\n{0}");
        Text(
            "storage_ReadOnly",
            "The file of your city cannot be written. Check its rights and those of its folder.\n{0}",
            "Die Datei deiner Stadt lässt sich nicht schreiben. Prüf ihre Rechte und die ihres Ordners.\n{0}");
        Text(
            "storage_Full",
            "The disk is full, so your city cannot be saved. Make some room.\n{0}",
            "Die Platte ist voll, deine Stadt lässt sich nicht speichern. Mach etwas Platz.\n{0}");
        Text(
            "storage_accounts_damaged",
            "The key to your city is damaged. Quit and put a copy of its file back, or begin a new city. The file is kept.\n{0}",
            "Der Schlüssel zu deiner Stadt ist beschädigt. Beende das Spiel und leg eine Kopie zurück, oder fang neu an. " +
            "Die Datei bleibt erhalten.\n{0}");
        Text(
            "storage_accounts_refused",
            "The key to your city cannot be saved. Make room on the disk, or check the folder's rights.\n{0}",
            "Der Schlüssel zu deiner Stadt lässt sich nicht speichern. Mach etwas Platz auf der Platte, oder prüf die Rechte des Ordners." +
            "\n{0}");
        Text("storage_try_again", "Try again", "Noch einmal");
        Text("storage_take_copy", "Play on", "Weiterspielen");
        Text("storage_begin_anew", "Begin anew", "Neu anfangen");
    }
}
