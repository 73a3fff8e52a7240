namespace Tessaroon.Rows;

/// <summary>The words of the season pass.</summary>
internal sealed class PassTexts : RowSet
{
    protected override void Write()
    {
        foreach (var quest in PassQuest.All)
        {
            Text(quest.NameKey, quest.Name);
            Text(quest.DescriptionKey, quest.Description);
        }

        Text(ShopKeys.SeasonName, "Toast Season", "Toast-Saison");
        Text(ShopKeys.SeasonLetterTitle, "The season is over", "Die Saison ist vorbei");
        Text(ShopKeys.SeasonLetterBody, "You reached level {0} and left these behind. We kept them warm.",
            "Du hast Stufe {0} erreicht und das hier liegen lassen. Wir haben es warm gehalten.");
        Text("ui_battlepass_bought", "The pass is yours. Its rewards wait on every level that you have reached.",
            "Der Pass gehört dir. Seine Prämien warten auf jeder Stufe, die du erreicht hast.");
        Text("ui_battlepass_tab_quests", "Quests", "Aufgaben");
        Text("ui_battlepass_tab_rewards", "Rewards", "Prämien");
        Text("ui_battlepass_activate", "Get the pass", "Pass holen");
        Text("ui_battlepass_activate_title", "Twice the rewards", "Doppelte Prämien");
        Text("ui_battlepass_activate_desc", "on top of the free ones", "zusätzlich zu den kostenlosen");
        Text("ui_battlepass_activate_look", "Look", "Ansehen");
        Text("ui_battlepass_claim", "Claim", "Abholen");
        Text("ui_battlepass_claim_both", "Both", "Beides");
        Text("battlepass_quest_films_name", "Matinee", "Matinee");
        Text("battlepass_quest_films_desc", "Watch 3 films", "Sieh dir 3 Filme an");
        Text("ui_battlepass_watch", "Watch", "Ansehen");
        Text("ui_battlepass_today", "Today", "Heute");
        Text("ui_battlepass_all_season", "All season", "Ganze Saison");
        Text("ui_battlepass_track_free", "For everybody", "Für alle");
        Text("ui_battlepass_track_paid", "With the pass", "Mit dem Pass");
        Text("ui_battlepass_points_to_level", "{0} points to reward {1}", "{0} Punkte bis Prämie {1}");
        Text("ui_battlepass_closed_title", "This season is over.", "Diese Saison ist vorbei.");
        Text("ui_battlepass_expbar_txt_maxlevel", "All done", "Geschafft");
        Text("ui_battlepass_challenges_daily_tasks_time", "{0}", "{0}");
        Text("ui_battlepass_challenges_task_completed", "Done", "Erledigt");
        Text("ui_battlepass_rewards_levelreview", "<size=62>At level {0}</size>\n{1} x{2}", "<size=62>Auf Stufe {0}</size>\n{1} x{2}");
        Text("ui_battlepass_rewards_level_reward_title", "Season reward", "Saisonprämie");
        Text("ui_battlepass_rewards_level_reward_desc", "Well earned.", "Redlich verdient.");
        Text("ui_battlepass_buylevel_desc", "Buy the {0} points that are missing for reward {1}?",
            "Die {0} Punkte kaufen, die bis Prämie {1} fehlen?");
        Text("ui_battlepass_expired_point_title", "Points put by", "Zurückgelegt");
        Text("ui_battlepass_expired_point_content", "You finished quests and did not claim them. We saved their {0} points for you.",
            "Du hast erledigte Aufgaben nicht abgeholt. Ihre {0} Punkte haben wir dir aufgehoben.");
        Text("ui_battlepass_open_desc", "A new season has begun. Quests bring points, and every level brings a reward.",
            "Eine neue Saison hat begonnen. Aufgaben bringen Punkte, und jede Stufe bringt eine Prämie.");
        Text("ui_battlepass_open_go", "Have a look", "Ansehen");
        Text("ui_battlepass_gift_desc", "A second reward on every level of this season, also on those that you have reached.",
            "Eine zweite Prämie auf jeder Stufe dieser Saison, auch auf denen, die du schon erreicht hast.");
        Text("event_quest_end_time_001", "Ends in ", "Noch ");
        Text("event_quest_end_txt_001", "Over", "Vorbei");
        WriteTips();
    }

    private void WriteTips()
    {
        Text("ui_battlepass_tip_feature_title", "The season pass", "Der Saisonpass");
        Text("ui_battlepass_tip_feature_desc",
            "Quests bring points, points bring levels, levels bring rewards. What you have not claimed at the end comes by letter.",
            "Aufgaben bringen Punkte, Punkte bringen Stufen, Stufen bringen Prämien. Was am Ende noch daliegt, kommt per Brief.");
        Text("ui_battlepass_tip_points_title", "Points", "Punkte");
        Text("ui_battlepass_tip_points_desc", "{0} more fill the bar.", "Noch {0}, dann ist der Balken voll.");
        Text("ui_battlepass_tip_level_title", "Your next level", "Deine nächste Stufe");
        Text("ui_battlepass_tip_level_desc", "You reach it with {0} more points.", "Du erreichst sie mit {0} weiteren Punkten.");
        Text("ui_battlepass_tip_points_desc_maxlevel", "At the top", "Ganz oben");
        Text("ui_battlepass_tip_level_desc_maxlevel", "You have reached the last level.", "Du hast die letzte Stufe erreicht.");
        Text("ui_battlepass_tip_task_desc", "This quest brings {0} points.", "Diese Aufgabe bringt {0} Punkte.");
        Text("ui_battlepass_tip_reward_claimed_title", "Claimed", "Abgeholt");
        Text("ui_battlepass_tip_reward_claimed_desc", "This one is yours already.", "Die gehört dir schon.");
    }
}
