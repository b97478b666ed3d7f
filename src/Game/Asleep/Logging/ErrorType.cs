namespace Game.Asleep.Logging;

public enum ErrorType
{
    BeLogicError = 0,
    FeLogicErrorCrash = 1,
    PaymentError = 2,
    DataInterpretCommunicationError = 3,
    ThirdPartyPlugInCrash = 4,
}
