using static Tessaroon.Config.ItemIds;
using static Tessaroon.Rows.PotionSkillRows;

namespace Tessaroon.Rows;

/// <summary>Items that are used up: in a fight, from the bag, or on a titan.</summary>
internal sealed class UsableItemRows : ItemSet
{
    private const int Hour = 3600;

    protected override void Write()
    {
        Potions();
        Drinks();
        Supplies();
        Item(ChapterStamp, ItemTypes.Ticket, "Stamps", ("Stamp", "Stempel"), ("Counts won levels.", "Zählt gewonnene Etappen."),
            ("Every level you win stamps the chapter. Ubo keeps the ink.", "Jeder Sieg stempelt das Kapitel. Ubo hütet die Tinte."));
        Item(ExpressTicket, ItemTypes.Ticket, "Tickets", ("Express Ticket", "Eilticket"), ("For one sweep.", "Für eine Eilrunde."),
            ("Sweeps a level you have already won. Window seat.", "Im Eiltempo durch eine gewonnene Etappe. Fensterplatz."));
        Dart(DrowsyDart, ("Drowsy Dart", "Dämmerpfeil"), ("Makes a titan yawn.", "Bringt einen Titanen zum Gähnen."));
        Dart(SleepyDart, ("Sleepy Dart", "Schlummer-Pfeil"), ("Makes a titan's eyes heavy.", "Macht einem Titanen die Lider schwer."));
        Dart(GoodNightDart, ("Good-Night Dart", "Gute-Nacht-Pfeil"), ("Makes a titan ask for a story.", "Danach will ein Titan eine Geschichte."));
    }

    private void Potions()
    {
        Potion(SmallSip, carried: 3, ("Small Sip", "Schlückchen"),
            ($"Heals a hero by {SmallSipHeals}%.", $"Heilt einen Helden um {SmallSipHeals} %."),
            ("Tastes of toast.", "Schmeckt nach Toast."));
        Potion(BigSip, carried: 3, ("Big Sip", "Großer Schluck"),
            ($"Heals a hero by {BigSipHeals}%.", $"Heilt einen Helden um {BigSipHeals} %."),
            ("Toast, with jam.", "Toast, mit Marmelade."));
        Potion(MoonTea, carried: 2, ("Moon Tea", "Mondtee"),
            ($"Charges a hero by {MoonTeaCharges}%.", $"Lädt einen Helden um {MoonTeaCharges} % auf."),
            ("It brewed all night.", "Hat die ganze Nacht gezogen."));
        Potion(HeartSyrup, carried: 1, ("Heart Syrup", "Herzsirup"),
            ($"A hero who lies down gets up with {HeartSyrupHeals}% health.",
                $"Ein Held, der liegt, steht mit {HeartSyrupHeals} % Gesundheit auf."),
            ("One sniff does it.", "Schon der Duft genügt."));
        Potion(Sunrise, carried: 1, ("Sunrise", "Sonnenaufgang"),
            ($"Heals a hero by {SunriseHeals}% and charges by {SunriseCharges}%.",
                $"Heilt einen Helden um {SunriseHeals} % und lädt {SunriseCharges} % auf."),
            ("Good morning.", "Guten Morgen."));
    }

    private void Drinks()
    {
        Drink(Coffee, ItemUseType.Energy, 20, ("Coffee", "Kaffee"), ("Gives 20 energy.", "Gibt 20 Energie."),
            ("Gives 20 energy. The first cup in a hundred years.", "Gibt 20 Energie. Die erste Tasse seit hundert Jahren."));
        Drink(Juice, ItemUseType.RaidFlags, 1, ("Juice", "Saft"), ("Gives a raid flag.", "Gibt eine Raubzugfahne."),
            ("Gives a raid flag. It was stuck in the orange.", "Gibt eine Raubzugfahne. Sie steckte in der Orange."));
        Drink(WakeUpCan, ItemUseType.TitanHorns, 1, ("Wake-Up Can", "Weckdose"), ("Gives a titan horn.", "Gibt ein Titanenhorn."),
            ("Gives a titan horn. Do not shake.", "Gibt ein Titanenhorn. Nicht schütteln."));
        Drink(GoldenCup, ItemUseType.TowerKeys, 1, ("Golden Cup", "Goldbecher"), ("Gives a tower key.", "Gibt einen Turmschlüssel."),
            ("Gives a tower key. Drink slowly, it lies at the bottom.", "Gibt einen Turmschlüssel. Langsam trinken, er liegt unten."));
    }

    private void Supplies()
    {
        Supply(BreadSack, "Supplies", ItemUseType.FoodPack, 1000, ("Sack of Bread", "Brotsack"), ("1000 bread.", "1000 Brot."));
        Supply(IronCrate, "Supplies", ItemUseType.IronPack, 1000, ("Crate of Iron", "Eisenkiste"), ("1000 iron.", "1000 Eisen."));
        Supply(BigBreadSack, "Supplies", ItemUseType.FoodPack, 10_000, ("Big Sack of Bread", "Großer Brotsack"),
            ("10000 bread.", "10000 Brot."));
        Supply(BigIronCrate, "Supplies", ItemUseType.IronPack, 10_000, ("Big Crate of Iron", "Große Eisenkiste"),
            ("10000 iron.", "10000 Eisen."));
        Supply(BreadClock, "SupplyClocks", ItemUseType.FoodTime, 4 * Hour, ("Bread Clock", "Brotuhr"),
            ("4 hours of your best farm.", "4 Stunden deines besten Hofs."));
        Supply(IronClock, "SupplyClocks", ItemUseType.IronTime, 4 * Hour, ("Iron Clock", "Eisenuhr"),
            ("4 hours of your best mine.", "4 Stunden deiner besten Mine."));
        Supply(BigBreadClock, "SupplyClocks", ItemUseType.FoodTime, 12 * Hour, ("Big Bread Clock", "Große Brotuhr"),
            ("12 hours of your best farm.", "12 Stunden deines besten Hofs."));
        Supply(BigIronClock, "SupplyClocks", ItemUseType.IronTime, 12 * Hour, ("Big Iron Clock", "Große Eisenuhr"),
            ("12 hours of your best mine.", "12 Stunden deiner besten Mine."));

        var doubleDay = Supply(DoubleDay, "SupplyClocks", ItemUseType.Relic, 24 * Hour, ("Double Day", "Doppeltag"),
            ("A day of double bread and iron.", "Einen Tag lang doppelt Brot und Eisen."));
        doubleDay.p1 = [ResourceIds.Bread, ResourceIds.Iron];
        doubleDay.effectImage = doubleDay.icon;
        doubleDay.effectDes = Text($"item_{DoubleDay}_effectdes", "Double bread and iron for {0}.", "Noch {0} doppelt Brot und Eisen.");
    }

    private void Potion(int sn, int carried, Words name, Words effect, Words joke)
    {
        Words description = ($"{effect.English} {joke.English}", $"{effect.German} {joke.German}");
        var row = Item(sn, ItemTypes.Potion, "Potions", name, effect, description);
        row.carryNum = carried;
        row.skill = SkillIds.OfPotion(sn);
    }

    private void Drink(int sn, ItemUseType use, int amount, Words name, Words effect, Words description)
    {
        var row = Item(sn, ItemTypes.Drink, "Drinks", name, effect, description);
        row.useType = (int)use;
        row.addNum = amount;
    }

    private ConfItem Supply(int sn, string family, ItemUseType use, int amount, Words name, Words holds)
    {
        Words description = ($"{holds.English} Keeps until you need it.", $"{holds.German} Hält sich, bis du es brauchst.");
        var row = Item(sn, ItemTypes.Supply, family, name, holds, description);
        row.useType = (int)use;
        row.addNum = amount;
        return row;
    }

    private void Dart(int sn, Words name, Words description) =>
        Item(sn, ItemTypes.Dart, "Darts", name, ("For the titan hunt.", "Für die Titanenjagd."), description);
}
