namespace Tessaroon.Rows;

/// <summary>The stages, sounds and words of the battle screen.</summary>
internal sealed class FightRows : RowSet
{
    private const int FirstSound = 2201;

    protected override void Write()
    {
        Add(new ConfBattleMap { sn = Battlefields.Meadow, missionBg = "bm_g_village_1" });
        Add(new ConfBattleMap { sn = Battlefields.Town, missionBg = "bm_g_ruins_1" });
        Add(new ConfBattleMap { sn = Battlefields.Desert, missionBg = "bm_y_oasis_1" });
        Add(new ConfBattleMap { sn = Battlefields.Snow, missionBg = "bm_b_snowforest_1" });
        Add(new ConfBattleMap { sn = Battlefields.Graveyard, missionBg = "bm_b_graveyard_1" });

        string[] sounds =
        [
            "token-swap", "token-back", "token-special", "token-blast", "hero-ready", "lie-down", "wave",
            "match-1", "match-2", "match-3", "match-4", "match-5", "match-6",
        ];
        foreach (var (index, file) in sounds.Index())
        {
            Add(new ConfAudio { sn = FirstSound + index, type = "Sound", name = file, fileName = file, soundValue = 100 });
        }

        Text("fight_wave", "Wave {0}/{1}", "Welle {0}/{1}");
        Text("fight_last_wave", "Last wave", "Letzte Welle");
        Text("fight_moves_left", "Moves: {0}", "Züge: {0}");
        Text("fight_your_move", "Your move", "Du bist dran");
        Text("fight_their_turn", "Their turn", "Gegner am Zug");
        Text("fight_auto", "Auto", "Auto");
        Text("fight_auto_plays", "Auto plays", "Auto spielt");
        Text("fight_tap", "Tap!", "Tippen!");
        Text("fight_ready", "Ready", "Bereit");
        Text("fight_strong", "Strong!", "Stark!");
        Text("fight_weak", "Weak", "Schwach");
        Text("fight_critical", "Critical!", "Volltreffer!");
        Text("fight_chain", "Chain x{0}", "Kette x{0}");
        Text("fight_no_move", "No move left", "Kein Zug mehr");
        Text("fight_turn_over", "The tokens turn over in bed.", "Die Steine drehen sich im Bett um.");
        Text("fight_choose_hero", "Who drinks it? Tap a hero.", "Wer soll trinken? Tipp einen Helden an.");
        Text("fight_nobody_needs", "Nobody needs that right now.", "Das braucht gerade niemand.");
        Text("fight_not_for_hero", "That would not help this hero.", "Diesem Helden hilft das nicht.");
        Text("fight_won", "All tucked in!", "Alle im Bett!");
        Text("fight_lost", "Good night…", "Gute Nacht …");
        Text("fight_out_of_moves", "Out of moves", "Keine Züge mehr");
        Text("fight_pause", "Pause", "Pause");
        Text("fight_go_on", "Go on", "Weiter");
        Text("fight_music", "Music", "Musik");
        Text("fight_sound", "Sounds", "Geräusche");
        Text("fight_leave", "Leave", "Verlassen");
        Text("fight_leave_note", "Leaving counts as a lost fight.", "Verlassen zählt als verlorener Kampf.");
        Text("fight_leave_titan_note", "Your damage so far counts.", "Dein bisheriger Schaden zählt.");
    }
}
