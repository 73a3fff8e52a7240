namespace Tessaroon.Client;

/// <summary>What the player is told in a tip or a dialog, good news too. <see cref="AllianceErrorTexts"/> has the words.</summary>
public enum AllianceError
{
    CreateError1 = 1, CreateError2, CreateError3, CreateError4, CreateError5, CreateError6,
    JoinError1 = 7,
    TitanError1 = 8, TitanError2, TitanError3, TitanError4,
    Error1 = 12, Error2, Error3, Error4, Error5, Error6, Error7, Error8, Error9, Error10, Error11, Error12,
    Error13 = 24, Error14, Error15, Error16, Error17, Error18, Error19, Error20, Error21, Error22, Error23,
    TooLittleZest = 35,
}
