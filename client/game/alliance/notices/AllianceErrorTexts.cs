using static Tessaroon.Client.AllianceError;

namespace Tessaroon.Client;

/// <summary>The text keys of each <see cref="AllianceError"/>; empty where it has none.</summary>
internal static class AllianceErrorTexts
{
    public static string TipOf(AllianceError error) => error switch
    {
        CreateError1 => "alliance_join_error_tips_004",
        CreateError2 or CreateError3 or CreateError4 => DialogOf(error),
        TitanError1 => "titan_active_close_txt",
        TitanError2 => "titan_active_open_txt",
        TitanError4 => "alliance_kick_txt",
        Error1 => "alliance_join_error_tips_003",
        Error2 => "alliance_join_error_tips_002",
        Error3 => "alliance_join_error_tips_001",
        Error4 => "alliance_request_join_tips_003",
        Error5 => "alliance_request_join_tips_004",
        Error6 => "alliance_operation_error_tips_001",
        Error7 => "without_permission_tips_001",
        Error8 => "alliance_kick_tips_001",
        Error9 => "alliance_promote_tips_001",
        Error10 => "alliance_demote_tips_001",
        Error11 => "alliance_recall_tips_001",
        Error12 => "alliance_meaber_error_tips_001",
        Error13 => "alliance_promote_error_tips_001",
        Error14 => "alliance_transfer_tips_001",
        Error15 => "alliance_accept_tips_001",
        Error16 or Error18 => "alliance_accept_error_tips_001",
        Error17 => "alliance_reject_tips_001",
        Error19 => "alliance_application_error_001",
        Error20 => "alliance_transfer_error_tips_001",
        Error21 => "alliance_recall_panel_desc_003",
        Error22 => "alliance_recall_error_tips_002",
        Error23 => "alliance_recall_error_tips_001",
        TooLittleZest => "alliance_too_little_zest",
        _ => "",
    };

    public static string DialogOf(AllianceError error) => error switch
    {
        CreateError2 => "alliance_name_erroe_desc_002",
        CreateError3 => "alliance_name_erroe_desc_003",
        CreateError4 => "alliance_description_erroe_desc_001",
        CreateError5 => "alliance_setting_featured_error_001",
        CreateError6 => "Function_close_text_tips",
        JoinError1 => "alliance_join_message_erroe_desc_001",
        _ => "",
    };
}
